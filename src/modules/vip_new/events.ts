/**
 * Adds the free VIP events, both without arguments, to GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VIPF_UPDATE: [];
    VIPF_GET_REWARD: [];
  }
}
