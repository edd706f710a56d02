/**
 * Adds the league's event, which carries no arguments, to GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    JIUMEN_GROUP_LIST_UPDATE: [];
  }
}
