/**
 * Merges one event without arguments and two boolean red-point keys into shared interfaces.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    LIBAO_UPDATE: [];
  }
  interface RedPoints {
    libaoDayRp: boolean;
    libaoWeekRp: boolean;
  }
}
