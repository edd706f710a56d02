export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    FEED_BACK_UPDATE: [];
    /** What the player has written has arrived. */
    FEED_BACK_CLOSE: [];
  }

  interface RedPoints {
    feedBackRP: boolean;
  }
}
