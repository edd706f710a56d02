export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has told everything about collectibles and appraisals anew. */
    COLLECTION_UPDATE: [];
    /** A collectible has been activated or has got a star. */
    COLLECTION_LEVELUP: [];
  }

  interface RedPoints {
    collectionRP: boolean;
    collectionAddRP: boolean;
    collectionLvUpRP: boolean;
    collectionAttrRP: boolean;
    collectionAwardRP: boolean;
    collectionPecuRP: boolean;
    [name: `collectionGroup${number}RP`]: boolean;
  }
}
