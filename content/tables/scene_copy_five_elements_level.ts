import { num, pairs, table } from "../table";

/** What a run through a realm brings that has ended on a floor, in all. */
const t = table(
  "scene_copy_five_elements_level",
  { key: ["realm", "floor"] },
  { realm: num(), floor: num(), monster: num(), package: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_five_elements_level: typeof t;
  }
}
