import { num, pairs, table } from "../table";

/** Weapon skills of the mirror's first edition, by their ids with the level. */
const t = table(
  "gutongjing_skill",
  { key: ["skillId"] },
  {
    skillId: num(),
    /** The group that it belongs to. */
    type: num(),
    /** The function that leads to what raises it. */
    jump: num(),
    /** What this level adds to the score. */
    point: num(),
    /** What it takes to come to this level. */
    cost: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    gutongjing_skill: typeof t;
  }
}
