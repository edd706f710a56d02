/*
 * Drops the running child when an event is pending and lets the inherited selection start from the
 * first.
 */
import type { Status } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";
import type { Interrupt } from "./Interrupt";
import { PrioritySelector } from "./PrioritySelector";

/** A selector that an event can break into: it then chooses afresh. */
export class SelectorMonitor extends PrioritySelector {
  override readonly force = true;

  constructor(private readonly interrupt: Interrupt) {
    super("SelectorMonitor");
    interrupt.reset();
  }

  protected override onUpdate(tree: BehaviorTree, childStatus: Status): Status {
    if (this.interrupt.check()) {
      this.getActiveChild()?.reset();
      this.active = -1;
    }
    const status = super.onUpdate(tree, childStatus);
    // Must follow the update: a child takes the event by locking it, and an event left unlocked is
    // cleared here.
    this.interrupt.step();
    return status;
  }
}
