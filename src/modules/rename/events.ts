export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The player's settings have come. */
    SETTING_RES: [];
    RENAME_INFO_UPDATE: [];
    RENAME_NAME_UPDATE: [];
    RENAME_OCC_UPDATE: [];
  }
}
