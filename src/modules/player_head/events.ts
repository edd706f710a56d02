export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PLAYER_HEAD_UPDATE: [];
  }
}
