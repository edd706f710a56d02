import { divineEquip } from "../companionColumns";
import { table } from "../table";

/** Divine equipment: every piece belongs to one member. */
const t = table("pet_equip", { key: ["occ", "slot"] }, divineEquip);
export default t;

declare module "../table" {
  interface Tables {
    pet_equip: typeof t;
  }
}
