import { num, pairs, table, text } from "../table";

/** The jewels of the gauntlet. */
const t = table(
  "gauntlet",
  { key: ["id"] },
  {
    /** Kind x 1000 + level. */
    id: num(0),
    attrs: pairs(1),
    /** What the next level costs; that of level 1 places the jewel too. */
    cost: pairs(4),
    effect: text(7),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    gauntlet: typeof t;
  }
}
