/*
 * Keeps values in a ring: push writes at the rear, pull empties the front, and both indexes wrap
 * around. Front and rear are equal when the ring is empty and also when it is full, so the
 * separate size decides which it is.
 */
import { powerOfTwo } from "./powerOfTwo";

const LEAST = 8;

/** First in, first out, in a ring that grows when it is full. */
export class Queue<T> {
  private _list: (T | null)[];
  private _front = 0;
  private _rear = 0;
  private _size = 0;

  constructor(capacity = LEAST) {
    this._list = new Array<T | null>(powerOfTwo(Math.max(capacity, LEAST))).fill(null);
  }

  get size(): number {
    return this._size;
  }

  get capacity(): number {
    return this._list.length;
  }

  get front(): T | null {
    return this._size > 0 ? (this._list[this._front] ?? null) : null;
  }

  isEmpty(): boolean {
    return this._size === 0;
  }

  push(value: T): void {
    if (this._size === this.capacity) this.grow();
    this._list[this._rear] = value;
    this._rear = this.next(this._rear);
    this._size++;
  }

  pull(): T | null {
    const value = this.front;
    if (this._size === 0) return null;
    this._list[this._front] = null;
    this._front = this.next(this._front);
    this._size--;
    return value;
  }

  clear(): void {
    this._list.fill(null);
    this._front = this._rear = this._size = 0;
  }

  private next(index: number): number {
    // The mask equals a remainder because the capacity is a power of two: of 8 places, 7 + 1 gives
    // 8 & 7 = 0.
    return (index + 1) & (this.capacity - 1);
  }

  private grow(): void {
    const old = this._list;
    // Unrolls the ring so that the oldest value lands at 0, and doubles it. With the front at 5 of
    // 8, the places go 5, 6, 7, 0 to 4, and the rear becomes 8.
    this._list = [...old.slice(this._front), ...old.slice(0, this._front), ...new Array<null>(old.length).fill(null)];
    this._front = 0;
    this._rear = old.length;
  }
}
