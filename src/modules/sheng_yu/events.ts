export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    shenYuBossRP: boolean;
    /** The same where bosses are fought at home, long before the holy domain opens. */
    bossSpoilsRP: boolean;
  }
}
