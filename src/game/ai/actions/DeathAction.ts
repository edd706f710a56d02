/*
 * Holds the tree while isDeath() is true and succeeds on the first update after that, without
 * moving or changing the role.
 */
import type { Role } from "../../entity/Role";
import { RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";

/** Does nothing until the role lives again. */
export class DeathAction extends Action {
  constructor(owner: Role) {
    super("DeathAction", owner);
  }

  protected override onEnter(): boolean {
    return this.owner.isDeath();
  }

  protected override onUpdate(): Status {
    return this.owner.isDeath() ? RUNNING : SUCCESS;
  }
}
