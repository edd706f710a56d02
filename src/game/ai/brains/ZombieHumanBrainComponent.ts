import type { Role } from "../../entity/Role";
import { DEAD } from "../../roles/status";
import { DeathAction } from "../actions/DeathAction";
import { Rest } from "../actions/Rest";
import { ZombieChaseAndAttack } from "../actions/ZombieChaseAndAttack";
import { DEATH, RoleSceneAIComponent } from "./RoleSceneAIComponent";

/** The player's role in the zombie game: it stands and shoots. */
export class ZombieHumanBrainComponent extends RoleSceneAIComponent {
  /** Off while the game is paused. */
  static execute = true;
  static isOpenAutoFight = true;

  constructor(owner: Role) {
    const hunt = new ZombieChaseAndAttack(owner);
    super(owner, (when) => [when(DEATH, new DeathAction(owner)), new Rest(owner, hunt.hasPrey), hunt]);
  }

  /** Only death can break in here. */
  override setup(): void {
    this.property.on("status", this, this.interrupt);
    this.interrupt(this.getProp("status") ?? 0);
  }

  override update(): void {
    if (ZombieHumanBrainComponent.execute) this.tree.run();
  }

  override interrupt(status: number): void {
    super.interrupt(status);
    if (status === DEAD) this.owner.publish("deathEnd", this.owner.id);
  }
}
