import { ArrayUtils } from "../../../utils/ArrayUtils";
import { type Status, SUCCESS } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";
import { Composite } from "./Composite";

/** One child after the other; the first failure ends it. */
export class Sequence extends Composite {
  constructor(name = "Sequence") {
    super(name);
  }

  protected override onUpdate(tree: BehaviorTree, childStatus: Status): Status {
    return this.runInOrder(tree, childStatus, SUCCESS);
  }
}

/** A sequence in a new order each time. */
export class RandomSequence extends Sequence {
  constructor() {
    super("RandomSequence");
  }

  protected override onEnter(): boolean {
    if (!super.onEnter()) return false;
    ArrayUtils.disturb(this.children);
    return true;
  }
}
