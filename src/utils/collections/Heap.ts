/** An element knows its place in the heap. */
export interface HeapElement {
  pointer: number;
}

/** Gives out the least element first; any element can leave or move without a search. */
export class Heap<T extends HeapElement> {
  private readonly _elements: T[] = [];

  /** `less(a, b)`: a comes out before b. */
  constructor(private readonly _comparator: (a: T, b: T) => boolean) {}

  get top(): T | null {
    return this._elements[0] ?? null;
  }

  get size(): number {
    return this._elements.length;
  }

  isEmtry(): boolean {
    return this._elements.length === 0;
  }

  /** The elements in heap order, for reading. */
  get array(): readonly T[] {
    return this._elements;
  }

  push(e: T): void {
    this.siftUp(this._elements.length, e);
  }

  pop(): T | null {
    const top = this._elements[0];
    const last = this._elements.pop();
    if (!top || !last) return null;
    if (last !== top) this.siftDown(0, last);
    return top;
  }

  remove(e: T): boolean {
    const at = e.pointer;
    if (this._elements[at] !== e) return false;
    const last = this._elements.pop();
    if (last && last !== e) this.settle(at, last);
    return true;
  }

  /** Restores the order after the key of an element has changed. */
  updateElement(e: T): void {
    if (this._elements[e.pointer] === e) this.settle(e.pointer, e);
  }

  private settle(at: number, e: T): void {
    const parent = this._elements[(at - 1) >> 1];
    if (at > 0 && parent && this._comparator(e, parent)) this.siftUp(at, e);
    else this.siftDown(at, e);
  }

  private siftUp(from: number, e: T): void {
    let at = from;
    while (at > 0) {
      const up = (at - 1) >> 1;
      const parent = this._elements[up];
      if (!parent || !this._comparator(e, parent)) break;
      this.put(at, parent);
      at = up;
    }
    this.put(at, e);
  }

  private siftDown(from: number, e: T): void {
    let at = from;
    for (;;) {
      const left = this._elements[2 * at + 1];
      const right = this._elements[2 * at + 2];
      const child = left && right && this._comparator(right, left) ? right : left;
      if (!child || this._comparator(e, child)) break;
      const down = child === left ? 2 * at + 1 : 2 * at + 2;
      this.put(at, child);
      at = down;
    }
    this.put(at, e);
  }

  private put(at: number, e: T): void {
    this._elements[at] = e;
    e.pointer = at;
  }
}
