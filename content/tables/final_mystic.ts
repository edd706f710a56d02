import { names, num, pairs, table, text, texts } from "../table";

/** What the tomb keeps for later days: from which day of the server on it can be had, and what it leads to. */
const t = table(
  "final_mystic",
  { key: ["id"] },
  {
    id: num(0),
    day: num(1),
    name: text(3),
    funcId: num(6),
    desc: text(7),
    picture: names(text(9), ["resources/ui/lanyuan/$", 600, 260], ["resources/ui/lanyuan/$_row", 600, 150]),
    time: text(11),
    rewardPictures: texts(12),
    rewardNames: texts(13),
    rewards: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    final_mystic: typeof t;
  }
}
