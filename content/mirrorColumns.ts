import { num, pairs } from "./table";

/** Weapon skills of the mirror, by their ids with the level; each edition has a table of its own. */
export const mirrorSkill = {
  skillId: num(),
  /** The group that it belongs to. */
  type: num(),
  /** The function that leads to what raises it. */
  jump: num(),
  /** What this level adds to the score. */
  point: num(),
  /** What it takes to come to this level. */
  cost: pairs(),
};
