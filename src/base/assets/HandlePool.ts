import { firstHandle, MOST_SLOTS, nextHandle, slotOf } from "../../utils/collections/Slots";
import { TraceUtils } from "../../utils/TraceUtils";
import { AssetPoolBase } from "./AssetPoolBase";

type Destroy<T> = (args: unknown, res: T) => void;

interface Slot {
  handle: number;
  /** The references of a live slot; of a free one the next free slot, -1 at the end. */
  ref: number;
  args: unknown;
  res: unknown;
  destroy: Destroy<unknown> | null;
}

/** Shares loaded things by handles: who locks a handle holds the thing, and with the last one its owner is told. */
export class HandlePool {
  static readonly instance = new HandlePool();

  private readonly slots: Slot[] = [];
  private capacity = 4096;
  private _count = 0;
  private _freeSlot = -1;

  /** Live slots. */
  get count(): number {
    return this._count;
  }

  /** Stores a thing with one reference; `destroy` is told when nobody holds it any more. */
  alloc<T>(args: unknown, res: T | null, destroy: Destroy<T> | null): number {
    if (res === null) return 0;
    if (this._count === this.capacity) {
      if (this.capacity * 2 > MOST_SLOTS) throw new Error("HandlePool overflow");
      this.capacity *= 2;
    }
    let slot = this.slots[this._freeSlot];
    if (slot) this._freeSlot = slot.ref;
    else
      this.slots.push(
        (slot = { handle: firstHandle(this.slots.length), ref: 0, args: null, res: null, destroy: null }),
      );
    this._count++;
    slot.ref = 1;
    slot.args = args;
    slot.res = res;
    slot.destroy = destroy as Destroy<unknown> | null;
    return slot.handle;
  }

  /** Adds a reference. */
  lock<T>(handle: number): T | null {
    const slot = this.find(handle);
    if (!slot) return null;
    trace("lock", slot);
    slot.ref++;
    return slot.res as T;
  }

  /** Gives a reference back. False while others remain. */
  free(handle: number): boolean {
    const slot = this.find(handle);
    if (!slot) return true;
    trace("free", slot);
    if (--slot.ref > 0) return false;
    const { args, res, destroy } = slot;
    // Free before anybody is told: the owner may store something new at once.
    slot.handle = nextHandle(handle);
    slot.ref = this._freeSlot;
    slot.args = slot.res = slot.destroy = null;
    this._freeSlot = slotOf(handle);
    this._count--;
    destroy?.(args, res);
    return true;
  }

  getValue<T>(handle: number): T | null {
    return (this.find(handle)?.res as T | undefined) ?? null;
  }

  getArgs(handle: number): unknown {
    return this.find(handle)?.args ?? null;
  }

  getRefCount(handle: number): number {
    return this.find(handle)?.ref ?? 0;
  }

  private find(handle: number): Slot | null {
    const slot = this.slots[slotOf(handle)];
    return slot && slot.res !== null && slot.handle === handle ? slot : null;
  }
}

function trace(what: "lock" | "free", { handle, ref, args }: Slot): void {
  if (AssetPoolBase.isDebugUrl(args)) TraceUtils.traceWithStack(`HandlePool ${what}:`, handle, " 执行前curRef:", ref);
}
