/*
 * Registers pet_magicshow rows under id and level together, so an id alone does not name a row.
 */
import { ints, num, pairs, table, text } from "../table";

const t = table(
  "pet_magicshow",
  { key: ["id", "level"] },
  { id: num(0), level: num(1), cost: ints(2), quality: num(3), wayText: text(4), attrs: pairs(5) },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_magicshow: typeof t;
  }
}
