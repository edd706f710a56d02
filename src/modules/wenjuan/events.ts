/**
 * Adds an event without arguments to the shared GameEvents interface; the empty export makes this
 * a module, so the declaration merges into that interface.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    LEFT_TOP_FUNCBTN_REFESH: [];
  }
}
