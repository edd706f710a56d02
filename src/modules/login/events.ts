/**
 * Adds SELECT_SERVER, an event without arguments, to the shared GameEvents typing.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SELECT_SERVER: [];
  }
}
