/*
 * Runs a condition, then the branch its result selects. onUpdate drives child 0 to its end, moves
 * active to the branch and answers RUNNING, so the branch waits for a later update; its result
 * then becomes the node's own.
 */
import { type BehaviorNode, FAILURE, RUNNING, type Status, SUCCESS } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";
import { Composite } from "./Composite";

const CONDITION = 0;
const LEFT = 1;
const RIGHT = 2;

/** A condition, and what follows from it on the next frame. */
abstract class Branch extends Composite {
  private readonly isBuilt: boolean;

  constructor(name: string, ...children: readonly BehaviorNode[]) {
    super(name);
    for (const child of children) this.addChild(child);
    // Set after the loop, because the constructor itself adds through addChild.
    this.isBuilt = true;
  }

  override addChild(node: BehaviorNode): this {
    if (this.isBuilt) throw new Error(`${this.name} not support addChild!`);
    return super.addChild(node);
  }

  protected override onUpdate(tree: BehaviorTree, childStatus: Status): Status {
    const child = this.getActiveChild();
    if (!child) return FAILURE;
    const status = this.executeNode(tree, child, childStatus);
    if (status === RUNNING) return RUNNING;
    child.reset();
    // In an If whose condition fails, next is 2 and children[2] is missing, so FAILURE goes up at
    // once.
    const next = this.active === CONDITION ? (status === SUCCESS ? LEFT : RIGHT) : CONDITION;
    if (next === CONDITION || !this.children[next]) return status;
    this.active = next;
    return RUNNING;
  }
}

export class If extends Branch {
  constructor(condition: BehaviorNode, left: BehaviorNode) {
    super("If", condition, left);
  }
}

export class IfElse extends Branch {
  constructor(condition: BehaviorNode, left: BehaviorNode, right: BehaviorNode) {
    super("IfElse", condition, left, right);
  }
}
