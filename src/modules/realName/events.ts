/**
 * Types the status event, which carries no arguments.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    REAL_NAME_STATUS_CHANGE: [];
  }
}
