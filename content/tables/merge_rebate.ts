/*
 * Awards by type and need; only id finds a row, so types may repeat.
 */
import { num, pairs, table } from "../table";

const t = table("merge_rebate", { key: ["id"] }, { id: num(), type: num(), need: num(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    merge_rebate: typeof t;
  }
}
