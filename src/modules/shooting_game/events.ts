export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The gate has been reached: the guns open fire. */
    shooting_gamestart: [];
    shooting_gameend: [];
    /** The boss strikes. */
    shooting_bossSkill: [];
  }
}
