/**
 * Adds two events without arguments and a numbered red point name to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    DISCOUNT_GIFT_UPDATE: [];
    DISCOUNT_GIFT_KF_UPDATE: [];
  }
  interface RedPoints {
    [name: `discountGiftKf_${number}RP`]: boolean;
  }
}
