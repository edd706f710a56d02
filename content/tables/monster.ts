import { ints, lists, num, table, text } from "../table";

/** What monsters are worth in a fight; how they look stands in "monster_res". */
const t = table(
  "monster",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    level: num(2),
    /** 0 for ordinary monsters. */
    bossType: num(3),
    life: num(4),
    attack: num(5),
    defence: num(6),
    speed: num(7),
    exp: num(8),
    copper: num(9),
    /** [item id, count, chance per 10000] */
    drops: lists(10),
    /** 1 when the drops lie in a coffin. */
    coffin: num(11),
    /** The scene where it lives, and nowhere else; 0 for those of the open land. */
    home: num(),
    /** Where it stands there; none for those that come in waves. */
    cell: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    monster: typeof t;
  }
}
