/**
 * Merges this module's events and red points into the shared interfaces.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SEVEN_DAY_INFO_UPDATA: [];
    HALF_MONTH_INFO_UPDATE: [];
  }
  interface RedPoints {
    sevenDayGiftRP: boolean;
    halfMonthGiftRP: boolean;
  }
}
