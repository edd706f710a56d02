/**
 * Merges the plate's events and red points into the shared interfaces; the empty export makes this
 * a module, which augmenting another one requires.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    BAOPAN_INFO_UPDATE: [];
    BAOPAN_SERVER_LOG_UPDATE: [];
    QIAN_KUN_BAO_PAN_DRAW_RESULT: [];
  }

  interface RedPoints {
    QianKunBaoPanRp: boolean;
    TianYuanBaoPanRp: boolean;
  }
}
