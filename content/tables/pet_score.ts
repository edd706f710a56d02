/*
 * Ties a quality to its list of score numbers in the pet_score table.
 */
import { ints, num, table } from "../table";

const t = table("pet_score", { key: ["quality"] }, { quality: num(), score: ints() });
export default t;

declare module "../table" {
  interface Tables {
    pet_score: typeof t;
  }
}
