export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A widget in the right column of the battle screen has moved. */
    ZD_BOSS_PANEL_OPEN: [];
    ZD_VIPBOSS_OUT: [];
  }
}
