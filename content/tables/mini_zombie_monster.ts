import { names, num, table, text } from "../table";

/** The dead who come down the alley. */
const t = table(
  "mini_zombie_monster",
  { key: ["id"] },
  {
    id: num(0),
    name: text(),
    dmg: num(),
    exp: num(),
    /** ms between two hits. */
    interval: num(),
    /** Pixels for each sixtieth of a second. */
    speed: num(),
    res: names(num(), ["resources/charactor/monster/$"]),
    /** Not 0: it has a name and a bar. */
    type: num(),
    unitScale: num(),
    hitEffect: text(),
    dieEffect: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_monster: typeof t;
  }
}
