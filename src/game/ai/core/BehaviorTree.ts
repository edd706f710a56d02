import { type BehaviorNode, RUNNING } from "./BehaviorNode";
import { Composite } from "./Composite";

/** Runs a tree of steps and goes on, frame by frame, where it stood. */
export class BehaviorTree {
  private running: BehaviorNode | null = null;

  constructor(private readonly root: BehaviorNode | null) {}

  static create(root: BehaviorNode): BehaviorTree {
    return new BehaviorTree(root);
  }

  run(): void {
    let node = this.running;
    if (!node) {
      this.root?.reset();
      this.root?.execute(this, RUNNING);
      return;
    }
    this.running = null;
    let status = node.execute(this, RUNNING);
    while (status !== RUNNING && node.parent) {
      node = node.parent;
      status = node.execute(this, status);
    }
  }

  abort(): void {
    this.leave((node) => node.abort());
  }

  reset(): void {
    this.leave((node) => node.reset());
  }

  /** Children offer themselves before their parents: the deepest is kept, unless a parent takes over. */
  setRunningNode(node: BehaviorNode | null): void {
    if (!node || !this.running || node.force) this.running = node;
  }

  getRunningNode(): BehaviorNode | null {
    return this.running;
  }

  getChildByName(name: string): BehaviorNode | null {
    return this.root instanceof Composite ? this.root.getChildByName(name) : null;
  }

  private leave(end: (node: BehaviorNode) => void): void {
    for (let node = this.running; node; node = node.parent) end(node);
    this.running = null;
  }
}
