/**
 * Merges one event without arguments and one red point into the shared typings.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    XI_LIAN_INFO_UPDATE: [];
  }

  interface RedPoints {
    xiLianMaster: boolean;
  }
}
