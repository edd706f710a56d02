import type { RedPoint } from "../../base/GameEvents";
export const discountGiftFacts = {
  /** The red point of the gift that belongs to a function; "" for none. */
  redDotOf: (_funcId: number): RedPoint => "",
};
