import { ints, names, num, pairs, table, text } from "../table";

/** The strange beasts of the handbook, level by level. */
const t = table(
  "xianfu_handbook",
  { key: ["id", "level"] },
  {
    id: num(0),
    ground: names(text(1), ["resources/icon/huaji/$", 328, 200]),
    name: text(2),
    level: num(3),
    /** Which of the four tabs it stands on, from 0. */
    type: num(4),
    quality: num(5),
    /** What the next level costs: [material, count]. */
    cost: ints(6),
    attrs: pairs(7),
    power: num(8),
    /** What is told of it. */
    story: text(9),
    beast: names(text(10), ["resources/icon/huajipet/$", 200, 180]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_handbook: typeof t;
  }
}
