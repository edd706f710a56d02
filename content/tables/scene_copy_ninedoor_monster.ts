import { num, table } from "../table";

/** The boss on the map where governors are chosen. */
const t = table("scene_copy_ninedoor_monster", { key: ["mapId"] }, { mapId: num(), occ: num() });
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_ninedoor_monster: typeof t;
  }
}
