import { ints, num, pairs, table, text } from "../table";

/** The grades of the rankings by power, those of a type in their order. */
const t = table(
  "sprint_rank",
  { key: ["type", "grade"] },
  {
    type: num(0),
    /** The day of the server on which it begins. */
    openDay: num(1),
    /** From 0, the best. */
    grade: num(3),
    /** The least power that is ranked there. */
    floor: num(4),
    rewards: pairs(5),
    /** An appearance, or the number of a picture. */
    showId: num(6),
    showKind: num(7),
    /** On the main screen. */
    exteriorId: num(8),
    /** Where the player gets on. */
    funcId: num(9),
    entryKind: num(10),
    floats: num(11),
    ways: ints(12),
    entryFloats: num(13),
    range: ints(14),
    tip: text(15),
    /** What the first place asks for besides. */
    level: num(16),
    extraRewards: pairs(17),
    titleId: num(18),
    pushItems: ints(19),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    sprint_rank: typeof t;
  }
}
