import { ints, num, pairs, table } from "../table";

const t = table(
  "amulet_refine",
  { key: ["id", "level"] },
  {
    id: num(0),
    quality: num(1),
    level: num(2),
    /** The second number tells how many pieces the next level takes. */
    cost: ints(3),
    /** Pieces of this item count as well. */
    substitute: num(4),
    value: num(5),
    attrs: pairs(7),
    riseAttrs: pairs(8),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    amulet_refine: typeof t;
  }
}
