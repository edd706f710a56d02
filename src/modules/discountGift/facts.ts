import type { RedPoint } from "../../base/GameEvents";
export const discountGiftFacts = {
  /** The red point of the gift that belongs to a function; "" for none. */
  redDotOf: (_funcId: number): RedPoint => "",
  /** How often the gift of these days can still be bought. */
  purchasesLeft: (): number => 0,
};
