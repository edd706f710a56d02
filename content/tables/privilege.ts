import { cell, lists, names, num, pairs, table, text, texts } from "../table";

/** 0 to 15 SVIP, from 50 the free VIP, from 100 cards. */
const t = table(
  "privilege",
  { key: ["level"] },
  {
    level: num(0),
    nodes: lists(1),
    costs: cell<readonly (readonly [type: number, prices: readonly (readonly [itemId: number, price: number])[]])[]>(
      [],
    )(2),
    /** What must have been paid, in yuan, for the next level. */
    need: num(3),
    rewards: pairs(4),
    /** The first one says how much stronger the level makes. */
    rises: texts(5),
    /** What the level allows, in words. */
    powers: texts(6),
    titlePicture: names(text(7), ["assets/icon/ui/privilege/$", 360, 56]),
    /** A look for the kinds 0 and 1, the name of a picture for 2. */
    shown: text(8),
    power: num(9),
    shownKind: num(11),
    bobs: num(12),
    shines: num(13),
    dayRewards: pairs(14),
    /** So many tombs bring the level, too. */
    tomb: num(15),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    privilege: typeof t;
  }
}
