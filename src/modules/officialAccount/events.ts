/**
 * Adds the status event, which carries no values, to the typed game events.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    OFFICAL_ACCOUNT_STATUS_CHANGE: [];
  }
}
