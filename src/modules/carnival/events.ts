/*
 * Adds the carnival's events and red points by declaration merging, which type-checks their names
 * and payloads.
 */
import type { CarnivalData } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    UpdateCarnivalData: [data: CarnivalData | null];
    CARNIVAL_REBATE_UPDATE: [];
  }

  interface RedPoints {
    carnivalTaskRP: boolean;
    carnivalAwardRP: boolean;
    carnivalWuRP: boolean;
    carnivalRebateRP: boolean;
  }
}
