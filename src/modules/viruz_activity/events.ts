/**
 * Adds the store's update event, without arguments, to GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VIRUZ_ACTIVITY_UPDATE: [];
  }
}
