export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    CHAT_UPDATE: [];
    /** Details of another player have come. */
    OTHER_PLAYER_INFO: [];
  }
}
