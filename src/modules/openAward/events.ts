/**
 * Types the event and the red point of the open awards; the empty export makes this a module, so
 * the declaration merges into the existing interfaces.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    OPEN_AWARD_UPDATE: [];
  }

  interface RedPoints {
    openAwardRP: boolean;
  }
}
