export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PLAYER_HEAD_UPDATE: [];
    /** There are other pieces than before. */
    PLAYER_HEAD_OPENUPDATE: [];
  }

  interface RedPoints {
    playerHeadRP: boolean;
  }
}
