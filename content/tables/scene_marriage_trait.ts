/*
 * Declares a table keyed by type and level together and merges its type into Tables.
 */
import { num, table } from "../table";

const t = table("scene_marriage_trait", { key: ["type", "level"] }, { type: num(), level: num(), occ: num() });
export default t;

declare module "../table" {
  interface Tables {
    scene_marriage_trait: typeof t;
  }
}
