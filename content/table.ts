import type { RedPoint } from "../src/base/GameEvents";

/** How configuration tables are declared: one file per table in `tables/`, sample rows per feature in `rows/`. */

interface Make<T> {
  (): { readonly value: T };
  <C extends number>(col: C): { readonly value: T; readonly col: C };
}

export const cell = <T>(value: T): Make<T> =>
  ((col?: number) => (col === undefined ? { value } : { value, col })) as unknown as Make<T>;

export const num = cell<number>(0);
export const text = cell<string>("");
export const redPoint = cell<RedPoint>("");
export const ints = cell<readonly number[]>([]);
export const texts = cell<readonly string[]>([]);
/** [[item id, count], ...] or [[attribute id, value], ...] */
export const pairs = cell<readonly (readonly [number, number])[]>([]);
/** What can be drawn: [[item id, count, weight], ...] */
export const prizes = cell<readonly (readonly [itemId: number, count: number, weight: number])[]>([]);
/** Lists of lists of numbers, for all that has a deeper form. */
export const groups = cell<readonly (readonly (readonly number[])[])[]>([]);
export const lists = cell<readonly (readonly number[])[]>([]);

/** A cell that names pictures: they are there for every row, whoever writes it. */
export const names = <C extends object>(column: C, ...shown: readonly ShownAs[]): C => ({ ...column, shown });

/** Where the game looks for the picture that a cell names, "$" being the cell, and how large it shows it; or a model. */
type ShownAs = readonly [path: string, width?: number, height?: number];

/** Items are large in slots and small in lines of text. */
export const AS_ITEM: readonly ShownAs[] = [
  ["resources/icon/item/$", 100],
  ["resources/icon/item/$_s", 50],
];

type Val<X> = X extends { readonly value: infer T } ? T : never;
type Col<X> = X extends { readonly col: infer C extends number } ? C : never;
export type Fields = Readonly<Record<string, Cell>>;
interface Cell {
  readonly value: unknown;
  readonly col?: number;
  readonly shown?: readonly ShownAs[];
}
export type Shape = "keyed" | "list";

/** A row answers every cell by its name and, where it has one, by its column number. */
export type Row<F> = { readonly [K in keyof F]: Val<F[K]> } & { readonly [K in keyof F as Col<F[K]>]: Val<F[K]> };

export interface Table<F, S> {
  readonly name: string;
  /** The fields that make the key; without any a row's key is its position. */
  readonly key: readonly string[];
  /** Fields whose texts may be language keys. */
  readonly lang: readonly string[];
  readonly shape: S;
  readonly fields: F;
}

export function table<F extends Fields, S extends Shape = "keyed">(
  name: string,
  { key = [], lang = [], shape = "keyed" as S }: TableOptions<F, S>,
  fields: F,
): Table<F, S> {
  return { name, key, lang, shape, fields };
}

interface TableOptions<F, S> {
  readonly key?: readonly (keyof F & string)[];
  readonly lang?: readonly (keyof F & string)[];
  readonly shape?: S;
}

/** Every table file adds itself. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Tables {}

export type TableName = keyof Tables;
type FieldsOf<N extends TableName> = Tables[N] extends Table<infer F, unknown> ? F : never;
export type RowOf<N extends TableName> = Row<FieldsOf<N>>;
export type Cfgs<N extends TableName> =
  Tables[N] extends Table<unknown, "list"> ? readonly RowOf<N>[] : { readonly [key: string]: RowOf<N> };

/** Sample rows; fields that are left out get 0, "" or []. */
export type Content = {
  readonly [N in TableName]?: readonly { readonly [K in keyof FieldsOf<N>]?: Val<FieldsOf<N>[K]> }[];
};
