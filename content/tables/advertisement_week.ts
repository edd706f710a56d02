import { num, pairs, table } from "../table";

/** What watching videos brings in a week. */
const t = table("advertisement_week", { key: ["id"] }, { id: num(), times: num(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    advertisement_week: typeof t;
  }
}
