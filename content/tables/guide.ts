import { cell, ints, num, table, text } from "../table";

/** Parameters are numbers; tasks are known by a text. */
const conditions = cell<readonly (readonly [kind: number, parameter: number | string])[]>([]);

/** The steps of the tutorial. */
const t = table(
  "guide",
  { key: ["id"], lang: ["talk"] },
  {
    id: num(0),
    /** All must hold. */
    triggers: conditions(1),
    /** Any one completes the step. */
    completions: conditions(2),
    target: num(3),
    /** 1 below the target, 2 above, 3 right, 4 left. */
    arrow: num(4),
    /** 1 keeps all taps but those on the target. */
    locks: num(5),
    /** "1" shows the character and her words. */
    talks: text(8),
    girlOffset: ints(9),
    effectOffset: ints(10),
    talk: text(11),
    next: num(12),
    /** What the server is told to be complete. */
    saves: ints(13),
    param: num(14),
    delay: num(17),
    tag: text(18),
    silent: num(20),
    opensMenu: num(21),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    guide: typeof t;
  }
}
