export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SOARING_RANK_UPDATE: [];
    SOARING_RANK_ITEM_UPDATE: [];
    SOARING_RANK_LIONQU_UPDATE: [];
    /** Something else is ranked from now on. */
    SOARING_RANK_HUODONG_CHANG: [];
    /** The player's place is threatened, or he has moved by his own points. */
    SOARING_RANK_CHANG: [byOwnPoints?: boolean];
  }

  interface RedPoints {
    soaringRankRP: boolean;
  }
}
