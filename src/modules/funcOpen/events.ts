/**
 * Adds the two events of opening functions to the shared GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FUNC_OPEN_UPDATE: [changed: readonly number[]];
    ACTION_PREVIEW_FUNC_OPEN_UPDATE: [changed: readonly number[]];
  }
}
