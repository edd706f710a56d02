import { ints, num, pairs, table } from "../table";

/** The ranks of all appearance systems; each is known by the function of its skins. */
const t = table(
  "appearance_rank",
  { key: ["system", "star"], shape: "list" },
  { system: num(), star: num(), blessing: num(), items: ints(), skill: ints(), showId: num(), attrs: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    appearance_rank: typeof t;
  }
}
