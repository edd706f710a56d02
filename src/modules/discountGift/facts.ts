import type { RedPoint } from "../../base/GameEvents";
import { discountGiftModel } from "./discountGiftModel";

export const discountGiftFacts = {
  /** The red point of the gift that belongs to a function. It is asked before the server has told anything. */
  redDotOf: (funcId: number): RedPoint => `discountGiftKf_${funcId}RP`,
  /** Bundles of the discount gift that the player can still buy. */
  purchasesLeft: (): number => discountGiftModel.instance.maxCount - discountGiftModel.instance.curCount,
};
