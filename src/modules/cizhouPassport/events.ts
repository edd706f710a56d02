/**
 * Types the passport's update event, which carries no arguments, and its red point.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ActivityCizhouPassportTaskUpdate: [];
  }

  interface RedPoints {
    cizhouPassportRp: boolean;
  }
}
