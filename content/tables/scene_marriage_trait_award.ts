/*
 * Declares a table whose options name no key, and merges its type into Tables.
 */
import { ints, num, pairs, table } from "../table";

const t = table("scene_marriage_trait_award", {}, { level: num(), dropHpRange: ints(), award: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    scene_marriage_trait_award: typeof t;
  }
}
