/**
 * As a module, it merges two payload-free events into GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PASSCHECK_EVENT_ALLSTATE: [];
    PASSCHECK_EVENT_AWARDGET: [];
  }
}
