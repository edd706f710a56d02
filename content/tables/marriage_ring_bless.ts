/*
 * What blessing the ring takes and gives at each star; star alone is the key of the list.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "marriage_ring_bless",
  { key: ["star"], shape: "list" },
  { star: num(), expValue: num(), items: ints(), skill: ints(), showId: num(), attrs: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    marriage_ring_bless: typeof t;
  }
}
