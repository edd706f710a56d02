/**
 * Adds this module's signal and red point to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PAY_REWARD_UPDATE: [];
  }

  interface RedPoints {
    payRewardDayRP: boolean;
  }
}
