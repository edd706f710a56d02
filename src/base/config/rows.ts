/** For code that takes a column number. */
export interface AnyRow {
  readonly [column: number]: unknown;
  readonly [field: string]: unknown;
}

export interface RowHead {
  /** Field names by column; null where a column has none. */
  readonly f: readonly (string | null)[];
  readonly s?: "list";
  /** Columns whose texts may be language keys; without any, all cells are answered as stored. */
  readonly l?: readonly number[];
}

const CELLS = Symbol("cells");

/** Looks up the text of a language key; set by the owner of the text table. */
export const language: { textOf: (code: number) => string } = { textOf: () => "" };

type RowClass = new (cells: unknown[]) => AnyRow;

/** A class per table: one getter for each column number and each field name, over frozen cells. */
export function makeRowClass(table: string, { f: fields, l: languageColumns }: RowHead): RowClass {
  class Row {
    readonly [CELLS]: readonly unknown[];

    constructor(cells: unknown[]) {
      this[CELLS] = freeze(cells);
      Object.freeze(this);
    }
  }
  Object.defineProperty(Row, "name", { value: `Row of ${table}` });
  const define = (name: string, read: (this: Row) => unknown): void => {
    Object.defineProperty(Row.prototype, name, { get: read, enumerable: true });
  };
  for (const [column, field] of fields.entries()) {
    const plain = reader(column);
    const resolved = languageColumns ? resolving(column) : plain;
    define(`${column}`, languageColumns?.includes(column) ? resolved : plain);
    if (field) define(field, resolved);
  }
  return Row as unknown as RowClass;
}

interface Cells {
  readonly [CELLS]: readonly unknown[];
}

/** Made from text so that each getter reads a constant place, which is what makes it as fast as a plain field. */
function reader(column: number): (this: Cells) => unknown {
  return function (this: Cells): unknown {
    return this[CELLS][column];
  };
}

function resolving(column: number): (this: Cells) => unknown {
  return function (this: Cells): unknown {
    return resolve(this[CELLS][column]);
  };
}

const resolve = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map((item) => (typeof item === "string" ? resolve(item) : item));
  return typeof value === "string" && value.startsWith("$") ? language.textOf(Number(value.slice(1))) : value;
};

function freeze<T>(value: T): T {
  if (typeof value === "object" && value !== null) {
    for (const inner of Object.values(value)) freeze(inner);
    Object.freeze(value);
  }
  return value;
}
