/*
 * Builds the pet_star table from the shared memberStar columns and an award of its own.
 */
import { memberStar } from "../companionColumns";
import { pairs, table } from "../table";

/**
 * The award follows the spread, so it would replace a column of that name in memberStar.
 */
const t = table(
  "pet_star",
  { key: ["occ", "star"] },
  { ...memberStar, /** What comes with an awakening. */ award: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_star: typeof t;
  }
}
