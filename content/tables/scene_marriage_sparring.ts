import { num, table } from "../table";

/** Who stands in for another couple when there is none, by the level that a couple has won. */
const t = table("scene_marriage_sparring", { key: ["level"], shape: "list" }, { level: num(), occ: num() });
export default t;

declare module "../table" {
  interface Tables {
    scene_marriage_sparring: typeof t;
  }
}
