import { ints, num, table } from "../table";

/** Who and what waits behind the bronze gate. */
const t = table(
  "qtm_monster",
  { key: ["id"] },
  {
    id: num(0),
    levelId: num(1),
    /** 1 fights, 2 changes the hero's number. */
    type: num(2),
    /** What it looks like: a row of `monster_res`, or of `npc`. */
    occ: num(3),
    fight: num(4),
    pos: ints(5),
    /** As on a keypad; 0 for the usual one. */
    direction: num(6),
    /** 1 adds, 2 takes away, 3 multiplies, 4 divides. */
    operator: num(7),
    /** Who must be gone before. */
    preCondition: ints(8),
    /** What follows its end. */
    trigger: ints(9),
    /** [ms until it begins, dialogue] */
    dialogue: ints(10),
    /** 1: it leaves a coffin. */
    showCoffin: num(11),
    monsterSkill: num(12),
    /** 1: its end wins the level. */
    boss: num(13),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    qtm_monster: typeof t;
  }
}
