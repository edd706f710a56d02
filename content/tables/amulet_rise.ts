import { num, pairs, table } from "../table";

const t = table(
  "amulet_rise",
  { key: ["level"] },
  {
    level: num(0),
    cost: pairs(1),
    /** The sum of all cultivation values that brings the level. */
    need: num(2),
    /** What it adds to the damage of secret arts, as a share. */
    damage: num(3),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    amulet_rise: typeof t;
  }
}
