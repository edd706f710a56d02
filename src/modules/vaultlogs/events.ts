import type { Sprite } from "../../engine/display/Sprite";
import type { EventChange } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    VAULTLOGS_EVENT_GET: [];
    /** Somebody has lent a hand, or been thanked for it. */
    VaultLogsHelperInfoUpdate: [];
    VAULTLOGS_EVENT_UPDATE: [isNewLevel: boolean];
    /** The award of a chapter has been claimed. */
    VAULTLOGS_MOUDLEAWARD_UPDATE: [];
    /** An adventure is over. */
    /** A tab of a group has been chosen. */
    radiotabsel: [index: number, panel: Sprite];
    ADVENTURE_EVENT_LIST_UPDATE: [];
    ADVENTURE_EVENT_UPDATE: [change: EventChange];
  }

  interface RedPoints {
    vaultlogsAwardRP: boolean;
    vaultlogsFinalRP: boolean;
    vaultlogsMapRP: boolean;
    vaultlogsYsRP: boolean;
    passcheck_lanyuanRP: boolean;
    adventureRP: boolean;
  }
}
