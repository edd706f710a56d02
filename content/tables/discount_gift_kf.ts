import { num, pairs, table } from "../table";

/** What is offered to who has raised a system to a star. */
const t = table(
  "discount_gift_kf",
  { key: ["id"] },
  {
    id: num(0),
    /** The offer's function. */
    type: num(1),
    order: num(2),
    star: num(3),
    gifts: pairs(4),
    /** In ingots; 0 is free. */
    cost: num(5),
    /** The best of the series, in its first row. */
    biggiftshow: pairs(6),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    discount_gift_kf: typeof t;
  }
}
