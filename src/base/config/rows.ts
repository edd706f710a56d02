/** For code that takes a column number. */
export interface AnyRow {
  readonly [column: number]: unknown;
  readonly [field: string]: unknown;
}

/** What a table says of its columns, before its rows. */
export interface TableHead {
  /** Field names by column; null where a column has none. */
  readonly f?: readonly (string | null)[];
  readonly s?: "list";
  /** Columns whose texts may be language keys; without any, all cells are answered as stored. */
  readonly l?: readonly number[];
}

/** Looks up the text of a language key; set by the owner of the text table. */
export const language: { textOf: (code: number) => string } = { textOf: () => "" };

/**
 * A row holds every cell under its column number and under its field name. Plain properties read ten times faster
 * by number than getters do; only cells with language keys need those.
 */
export function makeRow(cells: readonly unknown[], { f: fields = [], l: languageColumns }: TableHead): AnyRow {
  const row: Record<string | number, unknown> = {};
  for (const [column, cell] of cells.entries()) {
    if (languageColumns?.includes(column)) defineCell(row, column, cell);
    else row[column] = freeze(cell);
  }
  for (const [column, field] of fields.entries()) {
    if (field === null) continue;
    if (languageColumns) defineCell(row, field, cells[column]);
    else row[field] = cells[column];
  }
  return Object.freeze(row);
}

function defineCell(row: object, key: string | number, cell: unknown): void {
  const isFixed = typeof cell !== "object" && !isLanguageKey(cell);
  Object.defineProperty(
    row,
    key,
    isFixed ? { value: cell, enumerable: true } : { get: () => read(cell), enumerable: true },
  );
}

const isLanguageKey = (value: unknown): value is string => typeof value === "string" && value.startsWith("$");

/** Whoever reads a list may keep and change it; what lies inside is shared. */
const read = (cell: unknown): unknown => (Array.isArray(cell) ? cell.map(resolve) : resolve(cell));

const views = new WeakMap<object, object>();

function resolve(value: unknown): unknown {
  if (isLanguageKey(value)) return language.textOf(Number(value.slice(1)));
  if (typeof value !== "object" || value === null) return value;
  let view = views.get(value);
  if (!view) {
    view = Array.isArray(value) ? value.map(resolve) : mapValues(value, resolve);
    views.set(value, Object.freeze(view));
  }
  return view;
}

const mapValues = (record: object, change: (value: unknown) => unknown): object =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

function freeze<T>(value: T): T {
  if (typeof value === "object" && value !== null) {
    for (const inner of Object.values(value)) freeze(inner);
    Object.freeze(value);
  }
  return value;
}
