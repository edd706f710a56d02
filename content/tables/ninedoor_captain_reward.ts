import { num, pairs, table, text } from "../table";

/** What governors win with each term, and the blessing that they have then. */
const t = table(
  "ninedoor_captain_reward",
  { key: ["wins"] },
  {
    wins: num(),
    reward: pairs(),
    skillTxt: text() /** What the blessing adds to his attack, as a share. */,
    attack: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    ninedoor_captain_reward: typeof t;
  }
}
