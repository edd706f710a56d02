export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ARENA_TIMES_UPDATE: [];
    ARENA_OBJS_UPDATE: [];
    /** Once for the names of the best, and once more for the look of the first. */
    ARENA_RANKS_UPDATE: [];
    ARENA_RECORDS_UPDATE: [];
  }
  interface RedPoints {
    arenaRP: boolean;
  }
}
