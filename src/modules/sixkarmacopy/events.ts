export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SIXKARMA_COPYINFO: [];
    /** A sect has taken the player's might. */
    SIXKARMA_COMMIT_SUCCESS: [];
    SIXKARMA_LINES: [mapId: number];
  }

  interface RedPoints {
    sixKarmaRP: boolean;
  }
}
