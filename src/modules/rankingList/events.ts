export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A ranking that somebody has asked for is there. */
    RANK_UPDATE: [];
  }
}
