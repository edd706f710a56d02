import { num, table } from "../table";

/** What lies in the treasure hunts. */
const t = table(
  "treasure_pool",
  { key: ["id"] },
  { id: num(0), type: num(1), weight: num(2), itemId: num(3), count: num(4) },
);
export default t;

declare module "../table" {
  interface Tables {
    treasure_pool: typeof t;
  }
}
