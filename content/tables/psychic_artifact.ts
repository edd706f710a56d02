/*
 * Keys psychic_artifact rows by showId; the column psyhic is spelled that way, and code that reads
 * a row must match it.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "psychic_artifact",
  { key: ["showId"] },
  { showId: num(), psyhic: num(), items: ints(), attrs: pairs(), levelLimit: num(), fighting: num(), pos: ints() },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_artifact: typeof t;
  }
}
