export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Whether the list follows a purchase; others who sell packs don't say. */
    LIMIT_PACK_UPDATE: [isBought?: boolean];
    LIMIT_ONEYUAN_UPDATE: [value: number];
  }
}
