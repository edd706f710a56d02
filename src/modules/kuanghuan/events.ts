export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    kuanghuanLimitRP: boolean;
    kuanghuanLoginRP: boolean;
    kuanghuanLotteryRP: boolean;
  }
}
