/** Rows by a key; of rows with the same key the last one stays, at the place of the first. */
export function indexBy<K, V>(rows: Iterable<V>, key: (row: V) => K): Map<K, V> {
  const index = new Map<K, V>();
  for (const row of rows) index.set(key(row), row);
  return index;
}

export function groupBy<K, V>(rows: Iterable<V>, key: (row: V) => K): Map<K, V[]> {
  const groups = new Map<K, V[]>();
  for (const row of rows) {
    const group = groups.get(key(row));
    if (group) group.push(row);
    else groups.set(key(row), [row]);
  }
  return groups;
}

/** Rows by two keys, one inside the other. */
export function nestBy<K, L, V>(
  rows: Iterable<V>,
  outer: (row: V) => K,
  inner: (row: V) => L,
): ReadonlyMap<K, ReadonlyMap<L, V>> {
  return new Map([...groupBy(rows, outer)].map(([key, group]) => [key, indexBy(group, inner)]));
}

export const ascending = (values: Iterable<number>): number[] => [...values].sort((a, b) => a - b);
