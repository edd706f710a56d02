export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The first record of the spirit pet is there. */
    MAGIC_PET_INITED: [];
    /** A new record has taken the place of the last one. */
    MAGIC_PET_UPDATE: [];
    /** The same, for the circles; it comes first. */
    FZHUANHUA_UPDATA: [];
    /** Another circle is shown. */
    FZCHANGE_HUANHUA: [];
    /** The player has decided whether missing material is bought by itself. */
    MAGIC_PET_ZIDONG: [];
  }

  interface RedPoints {
    magicPetFazhenZhenpinRP: boolean;
    magicPetFazhenJipinRP: boolean;
    magicPetFazhenJuepinRP: boolean;
    petFeedMatRP: boolean;
    petFeedSkillRP: boolean;
    petIllusionRP: boolean;
    petRankMatRP: boolean;
    petRankSkillRP: boolean;
    petRefineMaterialRP: boolean;
  }
}
