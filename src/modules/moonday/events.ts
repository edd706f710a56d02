export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Tasks of the festival, or the levels of its game. */
    ActivityMoonUpdate: [];
  }

  interface RedPoints {
    moonAward: boolean;
  }
}
