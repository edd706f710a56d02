export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    GUTONGJING_SKILL_INFO: [];
    GUTONGJING_TEAM_RES: [];
    /** The zones and their players are known. */
    GUTONGJING_ZONES: [];
    /** The player's tries, his best wave or the zone that he backs have changed. */
    GUTONGJING_BOSS: [];
  }

  interface RedPoints {
    gutongjingBossRp: boolean;
    gutongjingBossActivityRp: boolean;
    gutongjingChatRp: boolean;
    gutongjingChatRp1: boolean;
  }
}
