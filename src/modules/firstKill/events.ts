export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FIRST_SKILL_UPDATE: [];
    /** A claim has been answered: the next boss is due. */
    FIRST_SKILL_GET: [];
  }

  interface RedPoints {
    firstKillRP: boolean;
  }
}
