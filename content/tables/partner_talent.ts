/*
 * The columns come from companionColumns; the key needs slotId and level among them.
 */
import { talent } from "../companionColumns";
import { table } from "../table";

const t = table("partner_talent", { key: ["slotId", "level"] }, talent);
export default t;

declare module "../table" {
  interface Tables {
    partner_talent: typeof t;
  }
}
