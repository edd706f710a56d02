import { num, pairs, table, text } from "../table";

/** What was missed on the day before and can be fetched back. */
const t = table(
  "retrieve",
  { key: ["kind", "id"], shape: "list" },
  {
    /** 1 activities, 2 exercises. */
    kind: num(),
    id: num(0),
    name: text(1),
    /** In ingots, for each time. */
    price: num(2),
    rewards: pairs(3),
    /** What is counted, and how often it can be done on a day. */
    deed: text(),
    times: num(),
    /** The function that it belongs to. */
    funcId: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    retrieve: typeof t;
  }
}
