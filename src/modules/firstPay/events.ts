/**
 * Adds this module's event and red point to the shared types; the empty export makes it a module,
 * which the augmentation needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FIRST_PAY_UPDATE: [];
  }

  interface RedPoints {
    firstPayRP: boolean;
  }
}
