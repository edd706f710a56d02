import { ByteReader } from "../../utils/ByteReader";
import type { AnyRow } from "./rows";
import { makeRowClass, type RowHead } from "./rows";

/** One table, decoded when the first row is asked for. */
export class ConfigTable {
  /** Rows in table order. */
  readonly list: readonly AnyRow[];
  readonly byKey = new Map<string | number, AnyRow>();
  readonly isList: boolean;
  private collection: Readonly<Record<string, AnyRow>> | null = null;

  constructor(
    readonly name: string,
    block: Uint8Array,
    languageColumns: readonly number[] | undefined,
  ) {
    const reader = new ByteReader(block);
    let head: RowHead = { f: [] };
    const entries: [key: string, cells: unknown[]][] = [];
    for (let left = reader.u32(); left > 0; left--) {
      const key = reader.shortText();
      const data: unknown = JSON.parse(reader.longText());
      if (key === "" && !Array.isArray(data)) head = data as RowHead;
      else entries.push([key, data as unknown[]]);
    }
    const Row = makeRowClass(name, languageColumns ? { ...head, l: languageColumns } : head);
    for (const [key, cells] of entries) this.byKey.set(plainKey(key), new Row(cells));
    this.list = Object.freeze([...this.byKey.values()]);
    this.isList = head.s === "list";
  }

  /** As its table was declared: a list, or an object by key. */
  get all(): readonly AnyRow[] | Readonly<Record<string, AnyRow>> {
    if (this.isList) return this.list;
    this.collection ??= Object.freeze(Object.fromEntries(this.byKey));
    return this.collection;
  }
}

/** Whole numbers find their rows as numbers and as texts. */
export function plainKey(key: string | number): string | number {
  if (typeof key === "number") return key;
  const number = Number(key);
  return `${number}` === key ? number : key;
}
