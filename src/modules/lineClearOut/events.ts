/**
 * Adds the sweeping event and its red dot to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SWEEPING_UPDATE: [];
  }

  interface RedPoints {
    lineClearOut: boolean;
  }
}
