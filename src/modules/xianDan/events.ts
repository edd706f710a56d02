export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Other elixirs are held than before. */
    XIANDAN_ITEMS_UPDATE: [];
    /** Some have been taken. */
    XIANDAN_INFO_UPDATE: [];
  }

  interface RedPoints {
    xianDanRP: boolean;
  }
}
