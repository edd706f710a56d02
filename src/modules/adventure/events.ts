export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ADVENTURE_POINT_UPDATE: [];
    /** The player has chosen which exchanges he wants to be reminded of. */
    ADVENTURE_HINT_LIST_UPDATE: [];
    /** A new adventure waits, or has been looked at. */
    ADVENTURE_HAS_NEW_EVENT_UPDATE: [];
    /** More has dropped in an adventure's copy. */
    ADVENTURE_DROP_ITEMS_UPDATE: [];
  }

  interface RedPoints {
    adventureShopRP: boolean;
  }
}
