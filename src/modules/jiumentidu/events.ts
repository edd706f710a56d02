/**
 * Adds an event without arguments to GameEvents; the empty export makes this a module, which the
 * merging needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    JIUMEN_TIDU_PNL_UPDATE: [];
  }
}
