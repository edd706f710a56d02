import { num, pairs, table, texts } from "../table";

/** What can be dissolved. */
const t = table(
  "resolve",
  { key: ["id"] },
  {
    id: num(0),
    /** Id and name. */
    topClass: texts(1),
    subClass: texts(3),
    /** What one piece gives. */
    rewards: pairs(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    resolve: typeof t;
  }
}
