/**
 * Adds this module's events, which carry no arguments, and red points to the shared types; the
 * empty export makes it a module.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PET_DRAW_UPDATE: [];
    PET_REWARD_TARGET: [];
    PET_DRAW_LOG_UPDATE: [];
    PET_ACTIVITY_LV_UPDATE: [];
    PET_ACTIVITY_DAN_UPDATE: [];
  }

  interface RedPoints {
    guoqingTargetUp: boolean;
    guoqingFeedRP: boolean;
    petLevelUp: boolean;
    petDanyao: boolean;
  }
}
