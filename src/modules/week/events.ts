/**
 * The empty export makes this a module, so the block below extends GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ACTIVITY_WEEK_UPDATE: [];
    ACTIVITY_WEEK_KUANGHUAN_UPDATE: [];
    WEEK_FUND_UPDATE: [];
  }
  interface RedPoints {
    activityWeek: boolean;
    activityPay: boolean;
    weekFundRP: boolean;
  }
}
