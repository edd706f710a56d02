/**
 * Adds event names and red-point keys to the shared types; the empty export makes this a module,
 * which augmentation needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    GuangHuanUpdate: [];
    GET_SIGN: [];
  }
  interface RedPoints {
    guanghuanSignRp: boolean;
    guanghuanRankRp: boolean;
  }
}
