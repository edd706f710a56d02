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
    if (!last || last === e) return true;
    if (this.rises(at, last)) this.siftUp(at, last);
    else this.siftDown(at, last);
    return true;
  }

  /** Restores the order after the key of an element has changed. Among equals it stays where it is. */
  updateElement(e: T): void {
    const at = e.pointer;
    if (this._elements[at] !== e) return;
    const child = this.childOf(at);
    if (this.rises(at, e)) this.siftUp(at, e);
    else if (child && this._comparator(child, e)) this.siftDown(at, e);
  }

  private rises(at: number, e: T): boolean {
    const parent = this._elements[(at - 1) >> 1];
    return at > 0 && parent !== undefined && this._comparator(e, parent);
  }

  /** The child that would come out first. */
  private childOf(at: number): T | undefined {
    const left = this._elements[2 * at + 1];
    const right = this._elements[2 * at + 2];
    return left && right && this._comparator(right, left) ? right : left;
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
      const child = this.childOf(at);
      if (!child || this._comparator(e, child)) break;
      const down = child.pointer;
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
