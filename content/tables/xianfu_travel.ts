import { ints, lists, num, pairs, table, text, texts } from "../table";

/** Where spirit animals travel to: the mountain, the stream, the river and the sea. */
const t = table(
  "xianfu_travel",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    /** ms */
    duration: num(2),
    /** What the animal must have with it: [item, what it is paid with, price]. */
    item: ints(3),
    cost: ints(4),
    exp: num(5),
    /** What it brings home for certain. */
    reward: pairs(6),
    /** What makes its luck better, in the same form as the first. */
    luckyItem: ints(7),
    /** What it may find: [item, count, chance in percent]. */
    finds: lists(8),
    /** What each of the two items is for. */
    hints: texts(13),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_travel: typeof t;
  }
}
