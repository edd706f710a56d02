import { num, pairs, table, text } from "../table";

/** What coming brings on a day, for everybody and for who has a paid level. */
const t = table(
  "login_reward",
  { key: ["id"], shape: "list" },
  {
    id: num(0),
    rankedType: num(1),
    typeParame: num(2),
    text: text(3),
    reward: pairs(4),
    /** The SVIP level that it asks for. */
    vip: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    login_reward: typeof t;
  }
}
