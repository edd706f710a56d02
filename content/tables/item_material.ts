/*
 * Declares one set of columns for several sorts of things, which therefore share a single range of
 * ids: the key is the id alone, unlike equipment, where occ is part of it.
 */
import { AS_ITEM, ints, names, num, pairs, table, text } from "../table";

/** Materials, usable items, currencies. */
const t = table(
  "item_material",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    needLevel: num(2),
    needVip: num(3),
    stack: num(4),
    desc: text(5),
    icon: names(text(8), ...AS_ITEM),
    packages: ints(9),
    getWays: ints(11),
    funcId: num(12),
    mallId: num(13),
    clipId: num(20),
    clipLayer: num(21),
    params: ints(23),
    attrs: pairs(25),
    badges: text(26),
    quality: num(27),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    item_material: typeof t;
  }
}
