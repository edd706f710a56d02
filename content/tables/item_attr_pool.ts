import { num, pairs, table, text } from "../table";

/** What a piece of equipment may bring beside its own attributes. */
const t = table(
  "item_attr_pool",
  { key: ["id"] },
  { id: num(0), text: text(1), part: num(2), attrs: pairs(3), quality: num(4) },
);
export default t;

declare module "../table" {
  interface Tables {
    item_attr_pool: typeof t;
  }
}
