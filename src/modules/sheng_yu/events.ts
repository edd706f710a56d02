export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    shenYuBossRP: boolean;
  }
}
