/**
 * Adds an event without arguments to GameEvents; the empty export makes the declaration extend
 * that module.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    TALENT_UPDATE_GIFT: [];
  }
}
