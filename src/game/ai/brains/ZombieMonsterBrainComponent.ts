import type { Role } from "../../entity/Role";
import { MoveToMaster } from "../actions/MoveToMaster";
import { ZombieBrainComponent } from "./ZombieBrainComponent";

/** A zombie: it comes down to the player's role. */
export class ZombieMonsterBrainComponent extends ZombieBrainComponent {
  /** Off while the game is paused, for zombies and partners. */
  static execute = true;

  constructor(owner: Role) {
    super(owner, new MoveToMaster(owner));
  }

  override update(): void {
    if (ZombieMonsterBrainComponent.execute) this.tree.run();
  }
}
