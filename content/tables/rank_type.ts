import { names, num, table, text } from "../table";

const t = table(
  "rank_type",
  { key: ["id"] },
  {
    id: num(),
    name: text(),
    /** 1: the player hears when his place changes. */
    showChange: num(),
    /** 1: players are told once who has won it when it ends. */
    lastRank: num(),
    ruleId: num(),
    /** The function that earns its points. */
    gameFuncId: num(),
    /** Its name, drawn. */
    namePicture: names(text(), ["$", 140, 34]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rank_type: typeof t;
  }
}
