import { names, num, pairs, table, text } from "../table";

/** Adventures: what the player comes upon by chance. */
const t = table(
  "adventure_child",
  { key: ["id"] },
  {
    id: num(0),
    type: num(),
    name: text(),
    desc: text(),
    picture: names(
      text(),
      ["resources/ui/lanyuan/$.png", 600, 260],
      ["resources/ui/lanyuan/$_row.png", 660, 176],
      ["resources/ui/lanyuan/$_icon.png", 100, 100],
    ),
    rewards: pairs(),
    /** How long a timed one takes. */
    ms: num(),
    /** Where a fight leads to. */
    mapId: num(),
    taskId: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    adventure_child: typeof t;
  }
}
