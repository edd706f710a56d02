/**
 * Merges the shop's events, which carry no arguments, and its red point into the shared
 * interfaces.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PURCHASE_REPLY: [];
    STORE_JIUMEN_UPDATE: [];
    STORE_XIANFU_UPDATE: [];
  }

  interface RedPoints {
    storeRP: boolean;
  }
}
