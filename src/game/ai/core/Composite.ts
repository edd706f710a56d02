import { BehaviorNode, RUNNING, type Status } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";

/** A step that is made of others. */
export abstract class Composite extends BehaviorNode {
  protected children: BehaviorNode[] = [];
  protected active = 0;

  addChild(node: BehaviorNode): this {
    if (this.children.includes(node)) return this;
    node.setParent(this);
    this.children.push(node);
    return this;
  }

  /** The first leaf of that name, at any depth. */
  getChildByName(name: string): BehaviorNode | null {
    for (const child of this.children) {
      const found = child instanceof Composite ? child.getChildByName(name) : child.name === name ? child : null;
      if (found) return found;
    }
    return null;
  }

  getActiveChild(): BehaviorNode | null {
    return this.children[this.active] ?? null;
  }

  override get leaf(): BehaviorNode {
    return this.getActiveChild()?.leaf ?? this;
  }

  override reset(): void {
    if (this.status === RUNNING) this.endChildren((child) => child.reset());
    super.reset();
  }

  override abort(): void {
    if (this.status === RUNNING) this.endChildren((child) => child.abort());
    super.abort();
  }

  override dispose(): void {
    for (const child of this.children) child.dispose();
  }

  /** Children that were aborted last time start afresh. */
  protected override onEnter(): boolean {
    for (const child of this.children) child.reset();
    return this.children.length > 0;
  }

  protected override onExit(): void {
    this.active = 0;
  }

  /** Ends what runs below, when the composite itself is broken off. */
  protected endChildren(end: (child: BehaviorNode) => void): void {
    const child = this.getActiveChild();
    if (child) end(child);
  }

  /** A child that has just finished hands up its result; any other runs. */
  protected executeNode(tree: BehaviorTree, node: BehaviorNode, childStatus: Status): Status {
    return childStatus === RUNNING ? node.execute(tree, RUNNING) : childStatus;
  }

  /** Runs the children from the active one on, until one of them doesn't answer as is wished. */
  protected runInOrder(tree: BehaviorTree, childStatus: Status, wished: Status): Status {
    let handed = childStatus;
    for (; this.active < this.children.length; this.active++) {
      const child = this.children[this.active] as BehaviorNode;
      const status = this.executeNode(tree, child, handed);
      if (status !== RUNNING) child.reset();
      if (status !== wished) return status;
      handed = RUNNING;
    }
    return wished;
  }
}
