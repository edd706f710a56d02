import { num, pairs, table } from "../table";

/** What everybody gets for all that the whole server has bought. */
const t = table("carnival_rebate", { key: ["id"] }, { id: num(), need: num(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    carnival_rebate: typeof t;
  }
}
