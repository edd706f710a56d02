/*
 * Declares a table of texts by type, each with a funcId beside it.
 */
import { num, table, text } from "../table";

const t = table("tips", { key: ["type"] }, { type: num(0), text: text(1), funcId: num(4) });
export default t;

declare module "../table" {
  interface Tables {
    tips: typeof t;
  }
}
