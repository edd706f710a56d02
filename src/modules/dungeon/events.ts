export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    DUNGEON_FIGHT_END_UPDATE: [];
  }
}
