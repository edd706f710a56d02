/** A map that hands out its keys and values as lists, in the order in which they first came. */
export class Dictionary<K, V> {
  private readonly entries = new Map<K, V>();

  get keys(): K[] {
    return [...this.entries.keys()];
  }

  get values(): V[] {
    return [...this.entries.values()];
  }

  get length(): number {
    return this.entries.size;
  }

  get(key: K): V | null {
    return this.entries.get(key) ?? null;
  }

  set(key: K, value: V): void {
    this.entries.set(key, value);
  }

  remove(key: K): void {
    this.entries.delete(key);
  }

  clear(): void {
    this.entries.clear();
  }
}
