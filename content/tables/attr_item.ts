/*
 * Describes each attribute by its id and adds the table's type to `Tables`.
 */
import { num, table, text } from "../table";

/** What the attribute ids mean. */
const t = table("attr_item", { key: ["id"] }, { id: num(0), name: text(1), isShare: num(2), quality: num(3) });
export default t;

declare module "../table" {
  interface Tables {
    attr_item: typeof t;
  }
}
