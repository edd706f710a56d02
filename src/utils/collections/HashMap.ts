/*
 * Keeps entries in a fixed array of buckets, each a linked list. The caller's hash picks the
 * bucket and `===` decides within the list, so a key's hash mustn't change while it is stored.
 * `set` and the lookups share `find`; `remove` walks the list itself because it needs the entry
 * before.
 */
import { powerOfTwo } from "./powerOfTwo";

interface Entry<K, V> {
  readonly key: K;
  value: V;
  next: Entry<K, V> | null;
}

/** A map whose keys are found by a number that the caller makes of them. */
export class HashMap<K, V> {
  private readonly _elements: (Entry<K, V> | null)[];
  private readonly _mask: number;

  /** The number of buckets never changes. */
  constructor(
    capacity: number,
    private readonly _hash: (key: K) => number,
  ) {
    this._elements = new Array<Entry<K, V> | null>(powerOfTwo(capacity)).fill(null);
    // Works as a mask because the length is a power of two: with 8 buckets it is 7, and a hash of
    // 13 lands in 13 & 7 = 5.
    this._mask = this._elements.length - 1;
  }

  has(key: K): boolean {
    return this.find(key) !== null;
  }

  get(key: K): V | null {
    // A stored null or undefined looks like a missing key here; `has` tells them apart.
    return this.find(key)?.value ?? null;
  }

  set(key: K, value: V): this {
    const known = this.find(key);
    if (known) known.value = value;
    else this._elements[this.bucketOf(key)] = { key, value, next: this._elements[this.bucketOf(key)] ?? null };
    return this;
  }

  remove(key: K): boolean {
    const bucket = this.bucketOf(key);
    let before: Entry<K, V> | null = null;
    for (let entry = this._elements[bucket] ?? null; entry; before = entry, entry = entry.next) {
      if (entry.key !== key) continue;
      if (before) before.next = entry.next;
      else this._elements[bucket] = entry.next;
      return true;
    }
    return false;
  }

  clear(): void {
    this._elements.fill(null);
  }

  private bucketOf(key: K): number {
    return this._hash(key) & this._mask;
  }

  private find(key: K): Entry<K, V> | null {
    let entry = this._elements[this.bucketOf(key)] ?? null;
    while (entry && entry.key !== key) entry = entry.next;
    return entry;
  }
}
