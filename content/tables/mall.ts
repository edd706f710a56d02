import { ints, num, table } from "../table";

/** What the shops sell. */
const t = table(
  "mall",
  { key: ["id"] },
  {
    id: num(0),
    itemId: num(1),
    count: num(2),
    /** The shop, and the tab in it. */
    type: num(3),
    child: num(5),
    price: ints(8),
    limit: ints(9),
    /** What it cost before; 0 if it was never dearer. */
    fullPrice: num(10),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mall: typeof t;
  }
}
