/*
 * Turns the table declarations and rows under `content` into four binary files. buildBundles loads
 * both, sorts the tables into bundles by name and lets buildBundle write them one by one. A table
 * becomes a head that names its columns, followed by its rows as JSON under their keys. Slips in
 * the rows throw on the way, so a bundle is either complete or not made.
 */
import { readdir } from "node:fs/promises";
import { join } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import type { Content, Fields, Shape, Table } from "../../content/table";
import { ByteWriter } from "./ByteWriter";

type AnyTable = Table<Fields, Shape>;
type Cells = Readonly<Record<string, unknown>>;

const folder = fileURLToPath(new URL("../../content", import.meta.url));
const LONGEST_KEY = 255;

/** Which bundle holds a table, by the first letter of its name. */
const BUNDLES = ["k", "o", "p", "z"] as const;
export const bundleOf = (name: string): string => {
  const first = name.charAt(0).toLowerCase();
  // Takes the first bundle whose letter is not before the name's: "l" passes k and lands in o.
  // Names that don't begin with a letter go to k.
  return `configBytes${/[a-z]/.test(first) ? BUNDLES.find((last) => first <= last) : "k"}.obj`;
};

/** The modules of one folder of `content`. */
export async function modulesIn(name: string): Promise<{ default: unknown }[]> {
  // Sorted, because the order of the modules decides the order of rows in tables without a key.
  const files = (await readdir(join(folder, name))).filter((file) => /^(?!.*\.test)\S+\.ts$/.test(file)).sort();
  return Promise.all(files.map((file) => import(pathToFileURL(join(folder, name, file)).href)));
}

export const loadTables = async (): Promise<AnyTable[]> =>
  (await modulesIn("tables")).map((module) => module.default as AnyTable);

export const loadRows = async (): Promise<Content[]> =>
  leadOnlyToWhatIsThere((await modulesIn("rows")).map((module) => module.default as Content));

/** Functions may name tabs of features that don't exist yet. The first entry of a group stands for the whole of it. */
function leadOnlyToWhatIsThere(contents: readonly Content[]): Content[] {
  // Gathered over all contents first, since a group may name a function from another module.
  const known = new Set(contents.flatMap(({ action_open = [] }) => action_open.map(({ id }) => id)));
  return contents.map((content) => {
    if (!content.action_open) return content;
    const rows = content.action_open.map((row) => {
      // With 5 and 9 known, [5, 7, 9] becomes [5, 9]. With only 7 and 9 known it becomes [7, 7,
      // 9]: the first tab also takes the lead's place. With none known the group is empty.
      const [lead = 0, ...tabs] = row.group ?? [];
      const there = tabs.filter((id) => known.has(id));
      const first = known.has(lead) ? lead : there[0];
      return { ...row, group: first === undefined ? [] : [first, ...there] };
    });
    return { ...content, action_open: rows };
  });
}

/** The four files that the client reads, from the declared tables and all sample rows. */
export async function buildBundles(): Promise<Map<string, Uint8Array>> {
  const [tables, rows] = [await loadTables(), await loadRows()];
  const files = new Map(BUNDLES.map((last) => [`configBytes${last}.obj`, [] as AnyTable[]]));
  for (const table of tables) files.get(bundleOf(table.name))?.push(table);
  // Each bundle gets all rows, so it also needs all tables to tell a row of another bundle from a
  // misspelt name.
  return new Map([...files].map(([file, list]) => [file, buildBundle(list, rows, tables)]));
}

/** One bundle. Refuses rows that no table can hold, so that slips show when they are written. */
export function buildBundle(
  tables: readonly AnyTable[],
  content: readonly Content[],
  known: readonly AnyTable[] = tables,
): Uint8Array {
  for (const name of content.flatMap((part) => Object.keys(part))) {
    if (!known.some((table) => table.name === name)) throw new Error(`rows for the unknown table "${name}"`);
  }
  const bytes = new ByteWriter();
  bytes.u16(tables.length);
  for (const table of tables) {
    // Several contents may hold rows for one table; they are joined in the order given.
    const rows = content.flatMap((part) => ((part as Record<string, Cells[]>)[table.name] ?? []) as Cells[]);
    bytes.shortText(table.name);
    bytes.block(buildTable(table, rows));
  }
  return bytes.done();
}

function buildTable(table: AnyTable, rows: readonly Cells[]): Uint8Array {
  const columns = columnsOf(table);
  const head: Record<string, unknown> = { f: columns };
  if (table.shape === "list") head.s = "list";
  // Columns are named by their position in `f`, not by name.
  if (table.lang.length > 0) head.l = table.lang.map((name) => columns.indexOf(name));
  const entries = rows.map((row, i): [string, unknown[]] => [keyOf(table, row, i), cellsOf(table, columns, row)]);
  // Without key fields the key is the row's position, so those rows keep their order.
  if (table.key.length > 0) entries.sort(([a], [b]) => compareKeys(a, b));
  const seen = new Set<string>();
  const bytes = new ByteWriter();
  // The head is written as the first entry, hence one more than there are rows.
  bytes.u32(entries.length + 1);
  bytes.shortText("");
  bytes.longText(JSON.stringify(head));
  for (const [key, cells] of entries) {
    if (seen.has(key)) throw new Error(`${table.name}: the key ${key} stands twice`);
    // Measured in bytes, as shortText stores the length in one; checked here so that the message
    // names the table.
    if (Buffer.byteLength(key) > LONGEST_KEY) throw new Error(`${table.name}: the key ${key} is too long`);
    seen.add(key);
    bytes.shortText(key);
    bytes.longText(JSON.stringify(cells));
  }
  return bytes.done();
}

/** Field names by column; fields without a number take the lowest free ones. */
function columnsOf(table: AnyTable): (string | null)[] {
  const columns: (string | null)[] = [];
  // Fixed columns go first, or a field without a number could take one. With a, b (column 0) and c
  // the result is b, a, c.
  for (const [name, { col }] of Object.entries(table.fields)) if (col !== undefined) columns[col] = name;
  for (const [name, { col }] of Object.entries(table.fields)) {
    if (col !== undefined) continue;
    let free = 0;
    while (columns[free]) free++;
    columns[free] = name;
  }
  // Array.from also visits the holes that unused numbers leave, which `map` would skip.
  return Array.from(columns, (name) => name ?? null);
}

/**
 * Key fields that a row leaves out count with their default, so such a row can collide with one
 * that spells it out.
 */
const keyOf = (table: AnyTable, row: Cells, position: number): string =>
  table.key.length === 0
    ? `${position}`
    : table.key.map((name) => `${row[name] ?? table.fields[name]?.value}`).join("_");

function cellsOf(table: AnyTable, columns: readonly (string | null)[], row: Cells): unknown[] {
  for (const [name, value] of Object.entries(row)) {
    if (!(name in table.fields)) throw new Error(`${table.name}: there is no field "${name}"`);
    // JSON would silently write NaN and Infinity as null.
    if (hasBadNumber(value)) throw new Error(`${table.name}: ${name} holds a number that is not finite`);
  }
  // Only null and undefined give way to the default; 0 and false stay.
  return columns.map((name) => (name === null ? null : (row[name] ?? table.fields[name]?.value)));
}

const hasBadNumber = (value: unknown): boolean =>
  typeof value === "number" ? !Number.isFinite(value) : Array.isArray(value) && value.some(hasBadNumber);

/**
 * Compares part by part and as numbers where it can, so 9_1 comes before 10_1.
 */
function compareKeys(a: string, b: string): number {
  const [left, right] = [a.split("_"), b.split("_")];
  for (const [i, part] of left.entries()) {
    const other = right[i] ?? "";
    const difference = Number(part) - Number(other);
    // Passes over 0 and NaN alike; NaN means that a part is no number, and the next line compares
    // those as text.
    if (difference) return difference;
    if (Number.isNaN(difference) && part !== other) return part < other ? -1 : 1;
  }
  return 0;
}
