export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FIVEWALK_INIT: [];
    FIVEWALK_TARGET_UPDATE: [];
    FIVEWALK_GATHER_INIT: [];
    FIVEWALK_UPDATE_POS: [];
    FIVEWALK_UPDATE_BUFF: [type: number];
    FIVEWALK_INFO: [];
    FIVEWALK_POS_INFO: [];
    FIVEWALK_SKIN_INFO: [];
    FIVEWALK_FAMILY_RANK: [];
    /** A seal has risen. */
    FIVEWALK_UP: [];
    /** The fight with a boss is over. */
    FIVEWALK_OVER: [];
    /** The player goes to another part of the realm, by its button. */
    FIVEWALK_CHANGE: [area: number];
  }

  interface RedPoints {
    fivewalkRp: boolean;
    fivewalkTargetRp: boolean;
    fivewalkSealRp: boolean;
    fivewalkGroupRp: boolean;
    fivewalkSkinRp: boolean;
  }
}
