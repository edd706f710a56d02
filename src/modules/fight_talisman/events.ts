export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FIGHT_TALISMAN_UPDATE: [];
  }
}
