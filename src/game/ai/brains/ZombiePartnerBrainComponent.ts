/*
 * Gives a partner one chase-and-attack action and runs it only while both the common AI switch and
 * the zombies' pause flag allow it, so that one flag halts zombies and partners together.
 */
import type { Role } from "../../entity/Role";
import { RoleComponent } from "../../entity/RoleComponent";
import { ZombieChaseAndAttack } from "../actions/ZombieChaseAndAttack";
import { ZombieBrainComponent } from "./ZombieBrainComponent";
import { ZombieMonsterBrainComponent } from "./ZombieMonsterBrainComponent";

/** A partner in the zombie game: he shoots from his place. */
export class ZombiePartnerBrainComponent extends ZombieBrainComponent {
  constructor(owner: Role) {
    super(owner, new ZombieChaseAndAttack(owner));
  }

  override update(): void {
    if (RoleComponent.canExeAI && ZombieMonsterBrainComponent.execute) this.tree.run();
  }
}
