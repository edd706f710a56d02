/*
 * Declares psychic_refine as a list keyed by type and level together, so types can reuse level
 * numbers.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "psychic_refine",
  { key: ["type", "level"], shape: "list" },
  { type: num(), level: num(), blessing: num(), items: ints(), humanLevel: num(), attrs: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_refine: typeof t;
  }
}
