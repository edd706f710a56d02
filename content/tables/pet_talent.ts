/*
 * Registers the shared talent columns as pet_talent, keyed by slotId and level together.
 */
import { talent } from "../companionColumns";
import { table } from "../table";

const t = table("pet_talent", { key: ["slotId", "level"] }, talent);
export default t;

declare module "../table" {
  interface Tables {
    pet_talent: typeof t;
  }
}
