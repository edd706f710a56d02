/**
 * Adds two events without arguments and one red point to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    UPDATE_ONLINE_REWARD_REPLY: [];
    AWARD_REPLY: [];
  }
  interface RedPoints {
    onlineGiftRP: boolean;
  }
}
