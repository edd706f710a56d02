export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What the player's own guild is has come. */
    JIAZU_HURT_RES: [];
    /** Others carry the bombs now. */
    JIZU_GAME_BOMB_UPDATE: [];
  }
}
