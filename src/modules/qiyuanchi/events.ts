/**
 * Merges this module's event and red point into the shared interfaces. The empty export makes it a
 * module, which such a merge requires.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    QIYUAN_UPDATE: [];
  }

  interface RedPoints {
    qiyuanRP: boolean;
  }
}
