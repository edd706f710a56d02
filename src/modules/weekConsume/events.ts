/**
 * Covers week_login's names too; the empty export makes this a module.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    WEEK_CONSUME_UPDATE: [];
    WEEK_LOGIN_UPDATE: [];
  }
  interface RedPoints {
    weekConsumeRP: boolean;
    weekLoginRP: boolean;
  }
}
