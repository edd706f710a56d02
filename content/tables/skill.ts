/*
 * Declares a table whose single key packs two numbers: class 12 at level 3 is 120003. Levels have
 * to stay below 10000, or an id would run into the next class.
 */
import { ints, names, num, pairs, table, text } from "../table";

/** Skills by class × 10000 + level. */
const t = table(
  "skill",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    des: text(14),
    icon: names(text(15), ["resources/icon/skill/$", 96]),
    kind: num(18),
    freeCast: num(20),
    skillType: num(),
    skillCondition: ints(),
    warnType: num(),
    warnRange: num(),
    warnWidth: num(),
    spread: num(),
    cd: num(),
    damage: num(),
    /** What its tip shows in tiles. */
    tipAttrs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    skill: typeof t;
  }
}
