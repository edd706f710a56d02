/**
 * Adds events without arguments and red points to the shared types; the empty export makes this a
 * module, so the declaration extends instead of replacing.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    GET_MONTH_CARD_INFO_REPLY: [];
    UPDATE_MONTH_CARD_INFO: [];
    WEEK_BOSS_UPDATE: [];
    MONTHLY_PASS_UPDATE_REPLY: [];
  }

  interface RedPoints {
    monthCardRP: boolean;
    weekCardRP2: boolean;
    monthlyPassRP: boolean;
  }
}
