/**
 * Adds the video event and its red dots to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VOIDE_UPDATE: [];
  }
  interface RedPoints {
    voideRp: boolean;
    voideListRp: boolean;
  }
}
