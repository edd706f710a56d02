/**
 * Adds the revelry's events, all without arguments, and its red point properties to the shared
 * interfaces.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    KUANGHUAN_UPDATE: [];
    KUANGHUAN_LIMIT_RES: [];
    KUANGHUAN_ROLLED: [];
  }

  interface RedPoints {
    kuanghuanLimitRP: boolean;
    kuanghuanLoginRP: boolean;
    kuanghuanLotteryRP: boolean;
  }
}
