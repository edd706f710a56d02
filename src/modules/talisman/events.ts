/**
 * Adds an event without arguments and a red dot flag to the shared interfaces; the empty export
 * makes this a module, as augmenting needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    UPDATE_AMULET_INFO_REPLAY: [];
  }

  interface RedPoints {
    talismanRP: boolean;
  }
}
