/*
 * Ties each id to a grade; this table itself holds no awards.
 */
import { num, table } from "../table";

const t = table("merge_continue_pay", { key: ["id"], shape: "list" }, { id: num(), grade: num() });
export default t;

declare module "../table" {
  interface Tables {
    merge_continue_pay: typeof t;
  }
}
