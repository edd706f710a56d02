import { lists, num, pairs, table } from "../table";

/** The furnaces of the estate, level by level. */
const t = table(
  "xianfu_build",
  { key: ["type", "level"] },
  {
    type: num(0),
    level: num(1),
    /** What the next level takes; 0 where the estate's level decides. */
    exp: num(2),
    npc: num(3),
    attrs: pairs(4),
    /** [item, experience, material, how much of it, chance in percent, most at once, 0, ms] */
    products: lists(5),
    /** The level of the estate from which on it is there. */
    estateLevel: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_build: typeof t;
  }
}
