import { num, pairs, table, text } from "../table";

/** Boxes that are exchanged one after the other. */
const t = table(
  "carnival_wubox",
  { key: ["id"] },
  {
    id: num(),
    name: text(),
    cost: pairs(),
    /** The box that has to be the last one before; 0 for none. */
    condition: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    carnival_wubox: typeof t;
  }
}
