import { num, pairs, table, text } from "../table";

const t = table(
  "mini_game_lv",
  { key: ["game", "level"] },
  {
    game: num(0),
    level: num(1),
    name: text(),
    /** Above 0: the main tasks open it. */
    taskCond: num(5),
    rewards: pairs(7),
    /** 1: it can be played. */
    open: num(9),
    mapId: num(10),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_game_lv: typeof t;
  }
}
