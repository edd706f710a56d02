export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The gains that the player was shown held ingots, bound ingots or copper; they go to the purse. */
    PANEL_GET_ITEM_DIAMOND: [];
    PANEL_GET_ITEM_YUANBAO: [];
    PANEL_GET_ITEM_BLUEDIAMOND: [];
  }
}
