export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What the days of an event bring has changed. */
    LOGIN_REWARD_UPADTE: [];
    ActivityCizhou_GiftUpdate: [];
    ActivityCizhou_RebateUpdate: [];
  }

  interface RedPoints {
    rpCizhou_loginRewardRP: boolean;
    rpCizhouGift: boolean;
    /** By the kind of draw. */
    [name: `CizhouRebate${number}`]: boolean;
  }
}
