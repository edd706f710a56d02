import { names, num, pairs, table, text } from "../table";

/** Packs that the pages of companions offer, by their kinds. */
const t = table(
  "talent_gift_pack",
  { key: ["id"] },
  {
    id: num(0),
    /** 1 partners, 2 pets, 3 the spirit companion. */
    kind: num(1),
    /** The product; 0 for packs that are paid with an item. */
    type: num(2),
    /** What it cost before, in yuan. */
    price: num(3),
    reward: pairs(4),
    costItem: pairs(5),
    charatorRes: names(text(6), ["resources/icon/talentgift/$", 420, 460]),
    wordRes: names(text(7), ["resources/icon/talentgift/$", 420, 90]),
    icon: names(text(8), ["resources/icon/ad/$", 108, 108]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    talent_gift_pack: typeof t;
  }
}
