export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    MINI_GAME_ZOMBIE_UPDATE_SKILL: [];
  }
}
