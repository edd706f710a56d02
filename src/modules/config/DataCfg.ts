import type { Cfgs, RowOf, TableName } from "../../../content/table";
import { configStore } from "../../base/config/ConfigStore";

/** Rows of tables by name and key. */
export const DataCfg = {
  /** The whole table: a list or an object by key, as the table was declared. */
  getCfgs: <N extends TableName>(table: N): Cfgs<N> => configStore.all(table),

  /** All rows in table order, whatever the table's form. */
  rows: <N extends TableName>(table: N): readonly RowOf<N>[] => configStore.rows(table),

  getCfgById: <N extends TableName>(table: N, id: number | string): RowOf<N> | null => configStore.row(table, id),

  /** The row whose key is made of these parts. */
  getCfgByKeys: <N extends TableName>(table: N, ...keys: readonly (number | string)[]): RowOf<N> | null =>
    configStore.row(table, keys.length === 1 ? (keys[0] ?? "") : keys.join("_")),

  hasKeys: <N extends TableName>(table: N, ...keys: readonly (number | string)[]): RowOf<N> | null =>
    DataCfg.getCfgByKeys(table, ...keys),
};
