export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    LADDER_INFO_UPDATE: [];
    LADDER_TIMES_UPDATE: [];
    LADDER_RANKS_UPDATE: [];
    LADDER_SCORE_UPDATE: [];
    LADDER_AUTO_MATCH_UPDATE: [];
    LADDER_JOIN_AWARD_UPDATE: [];
    LADDER_LOG_UPDATE: [];
    TIANTI_RANK_TOP_UPDATE: [];
    /** A search for an opponent has begun, has found somebody, or has stopped. */
    TEAM_BATTLE_MATCH_STATE_UPDATE: [];
  }
  interface RedPoints {
    ladderJoinAwardRP: boolean;
    ladderMatchRP: boolean;
  }
}
