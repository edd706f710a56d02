/*
 * Declares psychic_rank as a list keyed by star, with blessing, items, skills and attributes
 * beside it.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "psychic_rank",
  { key: ["star"], shape: "list" },
  { star: num(), blessing: num(), items: ints(), skill: ints(), showId: num(), attrs: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_rank: typeof t;
  }
}
