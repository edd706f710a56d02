/*
 * Stays with the running child and, once it fails, takes the first child in order that does not
 * fail. active holds the kept child's index or -1, for which getActiveChild gives null.
 */
import { type BehaviorNode, FAILURE, RUNNING, type Status } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";
import { Composite } from "./Composite";

const NONE = -1;

/** Keeps to the child that runs; when it fails, tries all of them again from the first. */
export class PrioritySelector extends Composite {
  protected override active = NONE;

  constructor(name = "PrioritySelector") {
    super(name);
  }

  protected override onEnter(): boolean {
    this.active = NONE;
    return super.onEnter();
  }

  protected override onExit(): void {
    this.active = NONE;
  }

  protected override onUpdate(tree: BehaviorTree, childStatus: Status): Status {
    const child = this.getActiveChild();
    // FAILURE stands in for a missing child, so a fresh entry goes straight to choose.
    const status = child ? run(child, tree, childStatus) : FAILURE;
    return status === FAILURE ? this.choose(tree) : status;
  }

  private choose(tree: BehaviorTree): Status {
    // The child that has just failed is tried again in its turn, already reset by run.
    for (const [index, child] of this.children.entries()) {
      const status = run(child, tree, RUNNING);
      if (status === FAILURE) continue;
      this.active = index;
      return status;
    }
    this.active = NONE;
    return FAILURE;
  }
}

function run(child: BehaviorNode, tree: BehaviorTree, childStatus: Status): Status {
  const status = child.execute(tree, childStatus);
  if (status !== RUNNING) child.reset();
  return status;
}
