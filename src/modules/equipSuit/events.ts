export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    EQUIP_SUIT_UPDATE: [];
    /** Parts of the shown suit have been lit. */
    LIGHTEN_UP_UPDATE: [parts: readonly number[]];
  }

  interface RedPoints {
    elevenequipsuitRP: boolean;
  }
}
