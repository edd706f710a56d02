import { ints, num, table, text } from "../table";

/** Skills by class × 10000 + level. */
const t = table(
  "skill",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    level: num(2),
    desc: text(3),
    icon: text(4),
    /** Milliseconds. */
    cd: num(5),
    /** Pixels. */
    range: num(6),
    /** Percent of the attack. */
    damage: num(7),
    /** 1 active, 0 passive. */
    isActive: num(8),
    /** Begins with 1 for the transformation of the spirit companion. */
    skillCondition: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    skill: typeof t;
  }
}
