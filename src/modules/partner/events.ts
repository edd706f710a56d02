/*
 * Merges two partner events and their payload types into the shared GameEvents interface.
 */
import type { FortuneRaised } from "./messages";
import type { Fortune } from "./PartnerModel";

declare module "../../base/GameEvents" {
  interface GameEvents {
    PARTNER_FORTUNE_LIST: [fortunes: readonly Fortune[]];
    PARTNER_FORTUNE_UP: FortuneRaised;
  }
}
