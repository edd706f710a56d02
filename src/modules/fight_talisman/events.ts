/**
 * Merges the talisman event and red point into the shared types; the empty export makes it a
 * module.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FIGHT_TALISMAN_UPDATE: [];
  }

  interface RedPoints {
    fightTalismanRP: boolean;
  }
}
