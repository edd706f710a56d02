/**
 * Types TASK_UPDATED as an event without arguments; the empty export makes this a module, which
 * the augmentation needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    TASK_UPDATED: [];
  }
}
