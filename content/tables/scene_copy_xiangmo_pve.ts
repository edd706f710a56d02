import { num, table } from "../table";

/** The boss of the meeting. */
const t = table("scene_copy_xiangmo_pve", { key: ["mapId"] }, { mapId: num(), occ: num() });
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_xiangmo_pve: typeof t;
  }
}
