/**
 * Adds two events without arguments to GameEvents; the empty export makes this a module, so the
 * declaration extends the existing one.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    MAGIC_PET_HUANHUA_SHOWID: [];
    MAGIC_WEAPON_HUANHUA_SHOWID: [];
  }
}
