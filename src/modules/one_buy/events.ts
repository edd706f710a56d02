/**
 * Adds ONEBUY_UPDATE and three boolean red points to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ONEBUY_UPDATE: [];
  }

  interface RedPoints {
    oneBuyRP: boolean;
    oneBuyRP1: boolean;
    oneBuyRP2: boolean;
  }
}
