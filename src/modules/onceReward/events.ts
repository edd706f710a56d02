/**
 * Adds ONCE_REWARD_UPDATE, an event without arguments, to the shared GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ONCE_REWARD_UPDATE: [];
  }
}
