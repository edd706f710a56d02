import { lists, num, pairs, table } from "../table";

const t = table(
  "mini_game_lv",
  { key: ["game", "level"] },
  { game: num(0), level: num(1), taskCond: lists(5), rewards: pairs(7), open: lists(9), mapId: num(10) },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_game_lv: typeof t;
  }
}
