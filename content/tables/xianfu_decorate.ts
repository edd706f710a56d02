import { ints, names, num, pairs, table, text } from "../table";

/** The decorations of the estate: an id is slot × 100 + level. */
const t = table(
  "xianfu_decorate",
  { key: ["id"] },
  {
    id: num(0),
    /** What the next level costs: [item, count]. */
    cost: ints(1),
    /** 0 what a building produces, 1 to 6 other effects. */
    effect: num(2),
    /** [value], for what a building produces [building, kind of bonus, value, how much a lucky second brings]. */
    params: ints(3),
    fengShui: num(4),
    power: num(5),
    name: text(6),
    icon: names(text(7), ["resources/ui/pankoufengshui/$", 120, 110]),
    attrs: pairs(8),
    picture: names(text(9), ["resources/ui/pankoufengshui/$", 420, 360]),
    /** The tab on which it stands. */
    tab: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_decorate: typeof t;
  }
}
