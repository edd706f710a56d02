import { talentNode } from "../companionColumns";
import { num, table } from "../table";

/** The talents of the spirit companion; they cost points of their own. */
const t = table("psychic_talent", { key: ["slotId", "level"] }, { ...talentNode, costPoint: num() });
export default t;

declare module "../table" {
  interface Tables {
    psychic_talent: typeof t;
  }
}
