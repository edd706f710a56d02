import { num, pairs, table } from "../table";

/** The boxes that wait along the wins of a couple. */
const t = table(
  "scene_marriage_sparring_award",
  { key: ["Id"], shape: "list" },
  { Id: num(), winNum: num(), award: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_marriage_sparring_award: typeof t;
  }
}
