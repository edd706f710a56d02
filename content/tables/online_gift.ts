import { num, pairs, table } from "../table";

/** What staying brings, each day anew. */
const t = table("online_gift", { key: ["id"] }, { id: num(0), minutes: num(1), reward: pairs(2) });
export default t;

declare module "../table" {
  interface Tables {
    online_gift: typeof t;
  }
}
