import { cell, ints, lists, num, pairs, table, text } from "../table";

/** [thing, [needed star]]; in the wardrobe [function of its system, [look, needed star]]. */
export type SetMember = readonly [id: number, need: readonly number[]];

/** Sets of appearances: a row for each level. The last two digits of its key are the level. */
const t = table(
  "eleven_warehouse",
  { key: ["keyId"], shape: "list" },
  {
    keyId: num(0),
    Id: num(1),
    /** The kind of its members. */
    conType: num(2),
    /** The window that it stands in. */
    uiType: num(3),
    /** Where it stands in the wardrobe. */
    group: num(4),
    conditionParam: cell<readonly SetMember[]>([])(5),
    text: text(6),
    attr: pairs(8),
    awards: pairs(9),
    targetNum: num(),
    groupname: text(),
    /** The item picture of its button, as men see it; that of women is the next number. */
    icon: ints(),
    /** For each member [item, function]: where it comes from. Function 500 leads nowhere. */
    jump: lists(),
    costitem: pairs(),
    /** What one lit member adds to the power. */
    fighting: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    eleven_warehouse: typeof t;
  }
}
