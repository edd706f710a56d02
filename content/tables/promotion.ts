/*
 * Keys rebirth rows by one combined number: stage 3, step 5 is level 305, so a step has to stay
 * below 100 or it runs into the next stage.
 */
import { ints, num, pairs, table, text } from "../table";

/** Levels of rebirth: stage × 100 + step. */
const t = table(
  "promotion",
  { key: ["level"] },
  {
    level: num(0),
    name: text(1),
    tasks: ints(2),
    skinMark: ints(3),
    fight: num(4),
    attack: num(5),
    hp: num(6),
    defence: num(7),
    attrs: pairs(8),
    pill: pairs(9),
    lastStage: num(11),
    realm: text(12),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    promotion: typeof t;
  }
}
