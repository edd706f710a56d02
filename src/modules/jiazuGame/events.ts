export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The pairings of the league, earlier ones or the player's guesses have come. */
    JIAZU_GAME_ATKED: [];
    /** How the match stands has come. */
    JIAZU_GAME_UPDATE_ATK: [];
    JIAZU_GAME_SCORE_RANK: [];
    /** Somebody has been defeated; the model says who. */
    JIZU_GAME_KILL: [];
    /** A stronghold or a box has been taken; the model says by whom. */
    JIZU_GAME_GATHER_END: [];
    /** The role fights by itself from now on, or no more. */
    JIZU_GAME_PATROL_CHANGE: [];
    /** A box has come up. */
    JIZU_GAME_AREA_GATHER: [areaId: number];
    JIZU_GAME_MOVE: [moves: boolean];
  }

  interface RedPoints {
    jiazuGameRp: boolean;
    jiazuGameGuessRp: boolean;
  }
}
