export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What is known of the ten demons has changed. */
    TEN_DEMON_UPDATE: [];
  }

  interface RedPoints {
    tenDemonRP: boolean;
  }
}
