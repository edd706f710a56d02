export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SKILL_INITED: [];
    /** The classes of the skills that are new or have risen. */
    SKILL_UPDATE: [classes: readonly number[]];
  }
}
