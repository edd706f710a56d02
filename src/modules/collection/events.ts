export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has told everything about collectibles and appraisals anew. */
    COLLECTION_UPDATE: [];
    /** A collectible has been activated or has got a star. */
    COLLECTION_LEVELUP: [];
  }
}
