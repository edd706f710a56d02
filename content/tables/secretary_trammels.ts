import { num, pairs, table, text } from "../table";

/** The bonds of secretaries. */
const t = table(
  "secretary_trammels",
  { key: ["id"] },
  {
    id: num(),
    type: text(),
    describe: text(),
    attr: pairs(),
    /** [secretary, the level that she has to have] */
    needs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    secretary_trammels: typeof t;
  }
}
