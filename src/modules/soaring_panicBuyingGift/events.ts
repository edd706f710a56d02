/**
 * Merges argument-free events and two red points into the shared interfaces; the empty export
 * makes this a module, which merging needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SOARING_PANICBUYINGGIFT_UPDATE: [];
    SOARING_PANICBUYINGGIFT_COUNT_UPDATE: [];
    SOARING_PANICBUYINGGIFT_NEXT_DAY_UPDATE: [];
    SOARING_SPECIALGIFT_GETINFO: [];
    SOARING_SPECIALGIFT_UPDATE: [];
    SOARING_LOTTERY_UPDATE: [];
  }

  interface RedPoints {
    soaringPanicBuyingGifRP: boolean;
    soaringSpecialGiftRP: boolean;
  }
}
