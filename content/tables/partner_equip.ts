import { divineEquip } from "../companionColumns";
import { table } from "../table";

/** Divine equipment: every piece belongs to one member. */
const t = table("partner_equip", { key: ["occ", "slot"] }, divineEquip);
export default t;

declare module "../table" {
  interface Tables {
    partner_equip: typeof t;
  }
}
