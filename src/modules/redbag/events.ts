/**
 * Types the red packet events and the point redPointRp; only REDBAG_CAUGHT carries a value.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    REDBAG_UPDATE: [];
    REDBAG_LOG: [];
    REDBAG_TOTAL: [];
    REDBAG_CAUGHT: [ingots: number];
  }
  interface RedPoints {
    redPointRp: boolean;
  }
}
