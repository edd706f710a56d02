export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The gate that comes next. */
    MISSION_UPDATE_LV: [];
    /** The wave of monsters before it. */
    MISSION_UPDATE_WARE: [];
    MISSION_UPDATE_AWARD_LV: [];
    MISSION_UPDATE_AUTO: [];
  }
}
