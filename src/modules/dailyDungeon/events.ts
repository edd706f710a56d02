/**
 * Adds the red point names of the daily copies to the shared interface. The empty export makes
 * this a module, which the augmentation needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    DailyDungeonRP: boolean;
    dailyDungeonRP: boolean;
    goldDupRP: boolean;
    zhenqiDupRP: boolean;
    xueqingDupRP: boolean;
  }
}
