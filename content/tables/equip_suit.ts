import { cell, ints, lists, num, pairs, table, text } from "../table";

const t = table(
  "equip_suit",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    gradeText: text(2),
    needSuit: num(3),
    grade: ints(4),
    attrTiers: lists(5),
    skill: num(6),
    rewards: pairs(9),
    icon: text(10),
    /** Where the missing piece of each part comes from. */
    ways: cell<readonly (readonly [kind: number, hint: string, funcId: number])[]>([])(11),
    needText: text(13),
    /** The level of rebirth that opens the first suit of a class. */
    rebirth: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    equip_suit: typeof t;
  }
}
