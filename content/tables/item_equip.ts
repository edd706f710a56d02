import { AS_ITEM, ints, names, num, pairs, table, text } from "../table";

/** Equipment; its ids hold stage, quality, star and part. */
const t = table(
  "item_equip",
  { key: ["id", "occ"] },
  {
    id: num(0),
    /** Who wears it so; 0 for everybody. */
    occ: num(),
    name: text(1),
    stack: num(2),
    era: num(4),
    level: num(5),
    order: num(6),
    rank: text(7),
    icon: names(text(8), ...AS_ITEM),
    attrs: pairs(9),
    getWays: ints(11),
    score: ints(13),
    clipId: num(19),
    clipLayer: num(20),
    badges: text(24),
    quality: num(25),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    item_equip: typeof t;
  }
}
