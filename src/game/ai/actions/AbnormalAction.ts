/*
 * Keeps a role halted while a CONTROLLED bit is set in its actorState, and succeeds on the first
 * update that finds none.
 */
import type { Role } from "../../entity/Role";
import { CONTROLLED } from "../../roles/status";
import { RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";

/** Stands still while somebody else's skill holds the role. */
export class AbnormalAction extends Action {
  constructor(owner: Role) {
    super("AbnormalAction", owner);
  }

  protected override onEnter(): boolean {
    if (!this.isHeld) return false;
    // The walk has to end first, since stand() changes nothing while the mover runs.
    this.mover.stop();
    this.stand();
    return true;
  }

  protected override onUpdate(): Status {
    return this.isHeld ? RUNNING : SUCCESS;
  }

  private get isHeld(): boolean {
    return ((this.owner.property.get("actorState") ?? 0) & CONTROLLED) !== 0;
  }
}
