/**
 * Adds the jade events and red points to the shared types; the empty export makes this a module,
 * as augmenting another requires.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ZXIANYU_UPDATE: [];
    ZXIANYU_FUYUAN_UPDATE: [];
  }

  interface RedPoints {
    zxianYuTreasurePanelRP: boolean;
    zxianYuBagPanelRP: boolean;
  }
}
