import { ints, num, pairs, table } from "../table";

/**
 * The refining of skins: `type` is the skin's look × 10000 + the kind, `blessing` how far a level goes and `humanLevel`
 * the star that the skin needs for it.
 */
const t = table(
  "appearance_refine",
  { key: ["type", "level"], shape: "list" },
  { type: num(), level: num(), blessing: num(), items: ints(), humanLevel: num(), attrs: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    appearance_refine: typeof t;
  }
}
