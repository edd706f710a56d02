import { num, pairs, table } from "../table";

/** What suitors can buy. */
const t = table("qingyuan_gift", { key: ["id"] }, { id: num(), cost: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    qingyuan_gift: typeof t;
  }
}
