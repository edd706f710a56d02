/**
 * Merges an event without arguments and a boolean red point into the game's shared interfaces.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    MAGIC_ART_OPEN: [];
  }

  interface RedPoints {
    magicArtRP: boolean;
  }
}
