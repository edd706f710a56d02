export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Others own what a boss drops, or another boss is the one that the role goes for. */
    BOSS_OWN_UPDATE: [];
    /** A fight between the own role and a player has begun, goes on or is over; names who has struck the own role. */
    BOSS_ATTACK_UPDATE: [attackerId?: number];
  }
}
