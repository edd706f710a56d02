import type { BehaviorTree } from "./BehaviorTree";
import type { Composite } from "./Composite";

export const READY = 0;
export const SUCCESS = 1;
export const FAILURE = 2;
export const RUNNING = 3;

export type Status = typeof READY | typeof SUCCESS | typeof FAILURE | typeof RUNNING;

const BROKEN_OFF = 99;

/** A step of a behaviour tree: it starts or refuses, runs over many frames, and ends well or badly. */
export abstract class BehaviorNode {
  /** Takes over from a running child: its own update then runs on every frame. */
  readonly force: boolean = false;
  /** Why the node did not start, and why it last ended: small numbers of each action, for reports. */
  enterBlockReason = -1;
  exitReason = -1;
  private _status: Status = READY;
  private _parent: Composite | null = null;

  constructor(readonly name: string) {}

  get status(): Status {
    return this._status;
  }

  get parent(): Composite | null {
    return this._parent;
  }

  setParent(parent: Composite): void {
    this._parent = parent;
  }

  execute(tree: BehaviorTree, childStatus: Status): Status {
    if (this._status === READY) this._status = this.onEnter() ? RUNNING : FAILURE;
    if (this._status !== RUNNING) return this._status;
    this._status = this.onUpdate(tree, childStatus);
    if (this._status === RUNNING) {
      tree.setRunningNode(this);
    } else {
      this.onExit();
      tree.setRunningNode(null);
    }
    return this._status;
  }

  /** Back to the start. */
  reset(): void {
    if (this._status === RUNNING) {
      this.onExit();
      this.exitReason = BROKEN_OFF;
    }
    this._status = READY;
  }

  abort(): void {
    if (this._status === RUNNING) this.onExit();
    this._status = FAILURE;
  }

  /** The brain is gone: lets go of what would outlive it. Nothing else happens, unlike at an exit. */
  dispose(): void {}

  /** The action that works now. */
  get leaf(): BehaviorNode {
    return this;
  }

  protected onEnter(): boolean {
    return true;
  }

  protected onUpdate(_tree: BehaviorTree, _childStatus: Status): Status {
    return SUCCESS;
  }

  protected onExit(): void {}
}
