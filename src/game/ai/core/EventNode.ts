/*
 * Wraps one child so that it starts only when the shared interrupt holds a pending event of
 * exactly this node's priority. Entering locks the interrupt, leaving frees it.
 */
import { BehaviorNode, RUNNING, type Status } from "./BehaviorNode";
import type { BehaviorTree } from "./BehaviorTree";
import type { Interrupt } from "./Interrupt";

/** Runs its action only on an event of its priority, and keeps less urgent ones off meanwhile. */
export class EventNode extends BehaviorNode {
  constructor(
    private readonly child: BehaviorNode,
    private readonly interrupt: Interrupt,
    private readonly priority: number,
  ) {
    super(child.name);
  }

  override get leaf(): BehaviorNode {
    return this.child.leaf;
  }

  override dispose(): void {
    this.child.dispose();
  }

  protected override onEnter(): boolean {
    const { interrupt } = this;
    if (!interrupt.check() || interrupt.priority !== this.priority) return false;
    interrupt.lock();
    return true;
  }

  protected override onUpdate(tree: BehaviorTree): Status {
    return this.child.execute(tree, RUNNING);
  }

  /**
   * If a more urgent trigger caused this exit, free() keeps its priority, so another node can
   * still take it.
   */
  protected override onExit(): void {
    this.child.reset();
    this.interrupt.free();
  }
}
