import { ints, num, pairs, table, text } from "../table";

/** Packs for money that a paid level allows, by their types. */
const t = table(
  "svip_gift",
  { key: ["type", "rechargeId"] },
  {
    type: num(),
    rechargeId: num(),
    name: text(),
    /** The look that stands there. */
    show: num(),
    sort: num(),
    limitBuy: num(),
    svipLimit: num(),
    funcId: num(),
    rewardShow: pairs(),
    /** The skills of the look by the star that brings them, beginning with the first; 0 where none comes. */
    skillId: ints(),
    /** What the look's first star is worth; 0 isn't shown. */
    fighting: num(),
    /** The item whose look has the star that a row shows. */
    avatarItem: num(),
    describe: text(),
    /** Several of them at once, for less. */
    packRecharge: num(),
    packLimit: num(),
    packSvipLimit: num(),
    originPrice: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    svip_gift: typeof t;
  }
}
