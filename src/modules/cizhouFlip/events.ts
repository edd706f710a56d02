/*
 * Merges this module's events, with their argument lists, and its red point flag into the shared
 * game event interfaces.
 */
import type { OpenCell } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    ActivityMiniGame_FlipItemUpdate: [];
    ActivityMiniGame_FlipBigReward: [cells: readonly OpenCell[]];
    ActivityMiniGame_FlipNormalReward: [];
    ActivityMiniGame_FlipRefused: [];
  }
  interface RedPoints {
    rpActivityGameFlip: boolean;
  }
}
