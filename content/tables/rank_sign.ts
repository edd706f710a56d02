import { num, table, text } from "../table";

/** What the ranking window lists. Server type 0 is the player's own server. */
const t = table(
  "rank_sign",
  { key: ["serverType", "id"] },
  {
    id: num(),
    serverType: num(),
    rankType: num(),
    name: text(),
    label: text(),
    /** The function whose levels are ranked: 10 positions, 26 rebirths. */
    funcId: num(),
    showMyFight: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rank_sign: typeof t;
  }
}
