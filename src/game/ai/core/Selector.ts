import { ArrayUtils } from "../../../utils/ArrayUtils";
import { FAILURE, type Status } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";
import { Composite } from "./Composite";

/** Tries one child after the other until one does not fail. */
export class Selector extends Composite {
  constructor(name = "Selector") {
    super(name);
  }

  protected override onUpdate(tree: BehaviorTree, childStatus: Status): Status {
    return this.runInOrder(tree, childStatus, FAILURE);
  }
}

/** A selector in a new order each time. */
export class RandomSelector extends Selector {
  constructor() {
    super("RandomSelector");
  }

  protected override onEnter(): boolean {
    if (!super.onEnter()) return false;
    ArrayUtils.disturb(this.children);
    return true;
  }
}
