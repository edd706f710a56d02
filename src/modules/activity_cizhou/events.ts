export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Somebody has sent the player flowers. */
    ActivityCizhouFlowerSend: [];
    /** A ranking over all servers has come, or what the day's first payment brings. */
    ActivityCizhouEveryDayChargeInfoUpdata: [];
    /** Who leads the ranking on the main screen, or how he looks. */
    CITY_RANK_UPDATE: [];
  }

  interface RedPoints {
    rpCizhou_firstDayRP: boolean;
  }
}
