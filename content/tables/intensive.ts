import { num, pairs, table } from "../table";

/** Strengthening, part by part of the body. */
const t = table(
  "intensive",
  { key: ["part", "level"] },
  {
    part: num(0),
    level: num(1),
    /** What the next level costs; nothing at the last one. */
    stones: pairs(2),
    copper: num(4),
    attrs: pairs(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    intensive: typeof t;
  }
}
