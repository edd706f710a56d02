export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Another boss is the one that the role goes for. */
    BOSS_OWN_UPDATE: [];
  }
}
