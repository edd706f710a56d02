export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** How many lives are left. */
    NINE_COPY_INFO_UPDATE: [];
    NINE_SCORE_UPDATE: [];
    NINE_SEARCH_OBJ_UPDATE: [];
    NINE_RANKS_UPDATE: [];
    /** Somebody has struck somebody down. */
    NINE_DEFEAT_UPDATE: [];
  }
}
