import { num, pairs, table } from "../table";

const t = table(
  "amulet_refine",
  { key: ["id", "level"] },
  {
    id: num(0),
    quality: num(1),
    level: num(2),
    cost: pairs(3),
    substitute: pairs(4),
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
