export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Another scene is the next that has no button yet, or it has begun. */
    ACTIVITY_PRE_SCENE_UPDATE: [];
  }
}
