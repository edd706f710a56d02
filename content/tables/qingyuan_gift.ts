/*
 * Holds cost and award of a gift as separate pair columns under its id.
 */
import { num, pairs, table, text } from "../table";

/** What suitors can buy. */
const t = table("qingyuan_gift", { key: ["id"] }, { id: num(), name: text(), cost: pairs(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    qingyuan_gift: typeof t;
  }
}
