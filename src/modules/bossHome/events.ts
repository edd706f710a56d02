export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    BOSS_HOME_UPDATE_TIMES: [];
    /** The player has opened a coffin. */
    GATHER_OBJ_ADD: [];
  }
}
