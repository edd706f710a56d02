/**
 * Adds an event without arguments to `GameEvents`; `export {}` makes this a module.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    RES_BACK_UPDATE: [];
  }
}
