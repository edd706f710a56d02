/**
 * Adds the realm's event and red point to the shared types; the empty export makes this a module,
 * so the declaration extends the existing one.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    YUNMENGMIJING_UPDATE: [];
  }

  interface RedPoints {
    yunMengBossRP: boolean;
  }
}
