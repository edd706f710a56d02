import { num, pairs, table } from "../table";

/** The invincible golden body. */
const t = table(
  "acupoint_rise",
  { key: ["level"] },
  {
    level: num(0),
    /** So many golden bodies have to be so far for the next level. */
    bodies: num(1),
    bodyLevel: num(2),
    fight: num(3),
    attrs: pairs(4),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    acupoint_rise: typeof t;
  }
}
