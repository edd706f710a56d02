import { num, pairs, table } from "../table";

/** What the counters of the card draw bring. */
const t = table(
  "draw_gift",
  { key: ["id"] },
  {
    id: num(0),
    /** 1 points, 2 bad luck, 3 good luck. */
    type: num(1),
    gift: num(2),
    need: num(3),
    price: pairs(4),
    rewards: pairs(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    draw_gift: typeof t;
  }
}
