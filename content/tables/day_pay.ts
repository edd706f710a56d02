import { cell, num, pairs, table, texts } from "../table";

/** What payments of a day bring: a row for each kind of days, with three tiers. */
const t = table(
  "day_pay",
  { key: ["id"] },
  {
    id: num(0),
    amounts: cell<readonly number[]>([])(),
    rewards1: pairs(4),
    rewards2: pairs(7),
    rewards3: pairs(10),
    /** What stands under the entry, and its colour. */
    entry: texts(14),
    tip1: texts(15),
    tip2: texts(16),
    tip3: texts(17),
    /** A picture (1) or a look, and its scale. */
    shown1: cell<Shown>(["", 1, 1])(18),
    shown2: cell<Shown>(["", 1, 1])(19),
    shown3: cell<Shown>(["", 1, 1])(20),
    title1: cell("")(21),
    title2: cell("")(22),
    title3: cell("")(23),
  },
);
type Shown = readonly [id: string | number, kind: number, scale: number];
export default t;

declare module "../table" {
  interface Tables {
    day_pay: typeof t;
  }
}
