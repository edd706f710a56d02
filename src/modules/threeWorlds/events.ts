/**
 * Adds the ranking event, which carries no arguments, to the shared GameEvents; the empty export
 * makes this a module, so the declaration extends the existing one.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    THREE_WORLDS_UPDATE_BOSS_RANK_RECORD: [];
  }
}
