/**
 * Merges events without arguments and boolean red points into the shared interfaces; the export
 * makes this a module, so the declaration augments.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SPRINT_MALL_UPDATE: [];
    SPRINT_GIFT_UPDATE: [];
    SERVER_FUND_UPDATE: [];
  }

  interface RedPoints {
    nesserverLvlUpRP: boolean;
    nesserverShopFreeRP: boolean;
    nesserverCashRP: boolean;
    newserverFundRP: boolean;
    mergeInvestRP: boolean;
  }
}
