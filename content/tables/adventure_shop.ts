import { ints, num, table } from "../table";

/** What adventure points are exchanged for. */
const t = table("adventure_shop", { key: ["id"] }, { id: num(0), item: ints(1), price: ints(2) });
export default t;

declare module "../table" {
  interface Tables {
    adventure_shop: typeof t;
  }
}
