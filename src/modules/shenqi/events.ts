export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A fragment or a record is new. */
    SHENQI_UPDATE: [];
    /** The reward of a record has been taken. */
    SHENQI_JIHUO: [];
  }

  interface RedPoints {
    shenqiRP: boolean;
  }
}
