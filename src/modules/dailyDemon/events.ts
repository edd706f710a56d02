/**
 * Merges this module's event and red point into the shared types; the empty export makes this a
 * module, which the augmentation needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    DAILY_DEMON_UPDATE: [];
  }

  interface RedPoints {
    dailyDemonRP: boolean;
  }
}
