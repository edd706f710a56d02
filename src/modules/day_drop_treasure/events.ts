/**
 * Declares the two treasure events, both sent without arguments.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    DAY_DROP_TREASURE_GATHERCOUNT_UPDATE: [];
    DAY_DROP_TREASURE_UADATETIME_UPDATE: [];
  }
}
