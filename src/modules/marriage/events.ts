import type { Replied } from "../../net/message";
import type { sparringRanks } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Something of the player's marriage is another: partner, children, ring, suitors ... */
    MARRIAGE_UPDATE: [];
    /** The list of those who look for a partner has come. */
    MARRIAGE_USELIST_UPDATE: [];
    MARRIAGE_TASK_UPDATE: [];
    MARRIAGE_RING_UPDATA: [];
    /** Opponents for the couple's sparring have been found, or nobody. */
    MARRIAGE_MATCH_RES: [];
    MARRIAGE_ENTER_RES: [];
    MARRIAGE_QIECUO_RES: [];
    MARRIAGE_LINGQU_BOX_RES: [];
    MARRIAGE_RANK_UPDATE: [ranks: Replied<typeof sparringRanks>];
    /** What the player has dealt in this fight so far. */
    MARRIAGE_HURT_RES: [damage: number];
  }

  interface RedPoints {
    marriagebeList: boolean;
    marriageItemList: boolean;
    marriageTask: boolean;
    marriageForeverTask: boolean;
    marriageSparring: boolean;
    childBattleRP: boolean;
    childStarRP: boolean;
    ringRankRP: boolean;
    ringSkinRP: boolean;
    cumulate4RP: boolean;
  }
}
