/**
 * Adds the packs' event and red point to the shared types; the empty export makes this a module.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ZERO_BUY_UPDATE: [];
  }

  interface RedPoints {
    zeroBuyRP: boolean;
  }
}
