export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** How often things were bought in a festival's shop. */
    ActivityCizhouExchangeShopInfoUpdata: [];
  }
}
