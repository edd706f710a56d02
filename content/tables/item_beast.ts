/*
 * Declares a table keyed by id, whose icon column spreads the shared AS_ITEM, as equipment,
 * materials and gems do; a change to that constant touches them all.
 */
import { AS_ITEM, ints, names, num, pairs, table, text } from "../table";

/** Beast gear. */
const t = table(
  "item_beast",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    getWays: ints(8),
    quality: num(11),
    icon: names(text(), ...AS_ITEM),
    customClipId: num(),
    layerNum: num(),
    itemDisplay: text(),
    attrs: pairs(),
    fighting: num(),
    inlayNumber: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    item_beast: typeof t;
  }
}
