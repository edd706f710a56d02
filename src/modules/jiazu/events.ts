export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What the player's own guild is has come. */
    JIAZU_HURT_RES: [];
    /** The list of all guilds has come. */
    JIAZU_LIST_RES: [];
    /** Others carry the bombs now. */
    JIZU_GAME_BOMB_UPDATE: [];
  }
}
