import { ByteReader } from "../../utils/ByteReader";
import { type AnyRow, makeRow, type TableHead } from "./rows";
import { TableExportCfg } from "./TableExportCfg";

/** The rows of a table as a file holds them: bytes with a JSON text for each row, or one JSON text for all. */
export type TableData = Uint8Array | string;

type Entry = readonly [key: string, data: unknown];

/** One table, decoded when the first row is asked for. */
export class ConfigTable {
  /** Rows in table order. */
  readonly list: readonly AnyRow[];
  private readonly byKey = new Map<string | number, AnyRow>();
  private readonly isList: boolean;
  private collection: Readonly<Record<string, AnyRow>> | null = null;

  constructor(name: string, data: TableData) {
    const entries = typeof data === "string" ? (JSON.parse(data) as Entry[]) : readEntries(name, data);
    const [first] = entries;
    const head: TableHead = first?.[0] === "" && !Array.isArray(first[1]) ? (first[1] as TableHead) : {};
    if (head.l) TableExportCfg.langHeadObject[name] ??= head.l;
    const columns: TableHead = { ...head, l: TableExportCfg.langHeadObject[name] };
    for (const [key, cells] of entries)
      if (Array.isArray(cells)) this.byKey.set(plainKey(key), makeRow(cells, columns));
    this.list = Object.freeze([...this.byKey.values()]);
    this.isList = head.s === "list";
  }

  get(key: string | number): AnyRow | undefined {
    return this.byKey.get(typeof key === "number" ? key : plainKey(key));
  }

  /** As its table was declared: a list, or an object by key. */
  get all(): readonly AnyRow[] | Readonly<Record<string, AnyRow>> {
    if (this.isList) return this.list;
    this.collection ??= Object.freeze(Object.fromEntries(this.byKey));
    return this.collection;
  }
}

/** A row that can't be read is left out; the rest of its table is still good. */
function readEntries(name: string, bytes: Uint8Array): Entry[] {
  const reader = new ByteReader(bytes);
  const entries: Entry[] = [];
  for (let left = reader.u32(); left > 0; left--) {
    const key = reader.shortText();
    const text = reader.longText();
    try {
      entries.push([key, JSON.parse(text)]);
    } catch (error) {
      console.error(`table ${name}, row ${key}:`, error);
    }
  }
  return entries;
}

/** Whole numbers find their rows as numbers and as texts. */
function plainKey(key: string): string | number {
  const number = Number(key);
  return `${number}` === key ? number : key;
}
