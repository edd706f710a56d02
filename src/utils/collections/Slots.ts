import { powerOfTwo } from "./powerOfTwo";

export const MOST_SLOTS = 65_536;
const MOST_GENERATIONS = 65_535;

/**
 * A handle names a slot and its generation, so that one kept after its slot was given back never finds the next owner.
 * 0 is no handle.
 */
export const slotOf = (handle: number): number => handle % MOST_SLOTS;
export const firstHandle = (slot: number): number => MOST_SLOTS + slot;
export function nextHandle(handle: number): number {
  const generation = Math.floor(handle / MOST_SLOTS);
  return (generation === MOST_GENERATIONS ? 1 : generation + 1) * MOST_SLOTS + slotOf(handle);
}

interface Slot<T> {
  handle: number;
  res: T | null;
  /** While the slot is free: the next free one, -1 at the end. */
  next: number;
}

/** Things that are reached by handles. */
export class Slots<T> {
  private readonly slots: Slot<T>[] = [];
  private _capacity: number;
  private _count = 0;
  private _freeSlot = -1;

  constructor(initialSize = 256) {
    this._capacity = Math.min(powerOfTwo(initialSize), MOST_SLOTS);
  }

  /** Live slots. */
  get count(): number {
    return this._count;
  }

  alloc(res: T | null): number {
    if (res === null) return 0;
    if (this._count === this._capacity) {
      if (this._capacity * 2 > MOST_SLOTS) throw new Error("Slots overflow!");
      this._capacity *= 2;
    }
    let slot = this.slots[this._freeSlot];
    if (slot) this._freeSlot = slot.next;
    else this.slots.push((slot = { handle: firstHandle(this.slots.length), res: null, next: -1 }));
    this._count++;
    slot.next = -1;
    slot.res = res;
    return slot.handle;
  }

  free(handle: number): T | null {
    const slot = this.find(handle);
    if (!slot) return null;
    const res = slot.res;
    slot.handle = nextHandle(handle);
    slot.next = this._freeSlot;
    slot.res = null;
    this._freeSlot = slotOf(handle);
    this._count--;
    return res;
  }

  get(handle: number): T | null {
    return this.find(handle)?.res ?? null;
  }

  has(handle: number): boolean {
    return this.find(handle) !== null;
  }

  private find(handle: number): Slot<T> | null {
    const slot = this.slots[slotOf(handle)];
    return slot && slot.res !== null && slot.handle === handle ? slot : null;
  }
}
