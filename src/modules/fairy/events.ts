/**
 * Merges two events without arguments and a red-dot flag into the shared maps; the empty export
 * makes it a module, so the declaration augments.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FAIRY_UPDATE: [];
    FAIRY_LOG_UPDATE: [];
  }

  interface RedPoints {
    fairyRP: boolean;
  }
}
