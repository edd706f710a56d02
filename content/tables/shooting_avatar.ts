import { ints, names, num, table, text } from "../table";

/** Figures of the game on the river: the gun, its partners, and whoever comes. */
const t = table(
  "shooting_avatar",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    model: num(2),
    /** What it shoots. */
    bullet: num(4),
    /** What can be hit of it: [width, height]. */
    box: ints(5),
    life: num(),
    /** Pixels a second. */
    speed: num(),
    score: num(),
    isBoss: num(),
    monster: names(num(), ["resources/charactor/monster/$"]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    shooting_avatar: typeof t;
  }
}
