import { timer } from "../../../engine/time/Timer";
import type { Role } from "../../entity/Role";
import { RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";

const PAUSE_MS = 200;

/** Stands for a moment; then the role looks again for something better to do. */
export class Rest extends Action {
  private end = 0;

  constructor(
    owner: Role,
    /** Something to do that comes later in the tree. */
    private readonly hasWork = (): boolean => false,
  ) {
    super("Rest", owner);
  }

  protected override onEnter(): boolean {
    if (this.hasWork()) return false;
    this.end = timer.now + PAUSE_MS;
    this.stand();
    return true;
  }

  protected override onUpdate(): Status {
    return timer.now < this.end ? RUNNING : SUCCESS;
  }
}
