import { type BehaviorNode, FAILURE, RUNNING, type Status, SUCCESS } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";
import { Composite } from "./Composite";

const isDone = ({ status }: BehaviorNode): boolean => status === SUCCESS || status === FAILURE;

/** All children at once: done when all are, failed with the first. */
export class Paraller extends Composite {
  override readonly force = true;

  constructor(name = "Paraller") {
    super(name);
  }

  protected override onUpdate(tree: BehaviorTree, _childStatus: Status): Status {
    return this.runAll(tree, FAILURE, SUCCESS);
  }

  protected override onExit(): void {
    for (const child of this.children) child.reset();
  }

  protected override endChildren(end: (child: BehaviorNode) => void): void {
    for (const child of this.children) end(child);
  }

  /** The first child with the deciding answer ends it; without any, all others must have answered. */
  protected runAll(tree: BehaviorTree, deciding: Status, otherwise: Status): Status {
    for (const child of this.children) {
      if (!isDone(child) && child.execute(tree, RUNNING) === deciding) return deciding;
    }
    return this.children.every(isDone) ? otherwise : RUNNING;
  }
}

/** All children at once: done with the first, failed when all have. */
export class ParallelSelector extends Paraller {
  constructor() {
    super("ParallelSelector");
  }

  protected override onUpdate(tree: BehaviorTree, _childStatus: Status): Status {
    return this.runAll(tree, SUCCESS, FAILURE);
  }
}
