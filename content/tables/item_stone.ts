/*
 * Declares a table keyed by id, with many columns named as in item_material but given other
 * arguments: stack is num(2) here and num(4) there.
 */
import { AS_ITEM, ints, names, num, pairs, table, text } from "../table";

/** Gems. */
const t = table(
  "item_stone",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    stack: num(2),
    desc: text(4),
    icon: names(text(5), ...AS_ITEM),
    getWays: ints(6),
    mallId: num(7),
    clipId: num(12),
    clipLayer: num(13),
    power: ints(15),
    attrs: pairs(17),
    badges: text(18),
    quality: num(19),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    item_stone: typeof t;
  }
}
