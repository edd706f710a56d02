export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What is known of the great tower has changed. */
    GET_COPY_DAHUANG: [];
    UPDATE_COPY_DAHUANG: [];
  }

  interface RedPoints {
    bigTowerRP: boolean;
  }
}
