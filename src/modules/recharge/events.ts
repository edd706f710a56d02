export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A payment has come, and everything that it has changed came before. */
    UPDATE_RECHARGE_INFO: [];
  }

  interface RedPoints {
    appFanliRP: boolean;
  }
}
