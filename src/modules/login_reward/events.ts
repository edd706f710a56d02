/**
 * Types this feature's update event and its two red points.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    LOGIN_REWARD_UPADTE: [];
  }
  interface RedPoints {
    loginRewardRP: boolean;
    loginaddupRP: boolean;
  }
}
