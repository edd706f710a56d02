export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What the server tells of an appearance system has changed, or what the bag holds for one. */
    MAGIC_WEAPON_UPDATE: [];
    /** A skin has been activated or has got a star. */
    WEAPONFZHUANHUA_UPDATA: [];
    /** Another skin is worn. */
    WEAPONFZCHANGE_HUANHUA: [];
    /** Missing material is bought by itself from now on, or no longer. */
    MAGIC_WEAPON_ZIDONG: [];
  }

  interface RedPoints {
    [name: `${string}_rankRP`]: boolean;
    [name: `skill_active_${string}RP`]: boolean;
    [name: `${string}_skinGroup${number}RP`]: boolean;
  }
}
