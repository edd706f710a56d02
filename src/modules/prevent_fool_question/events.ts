export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The same question can be answered again. */
    PREVENTFOOL_REFUSED: [];
    PREVENTFOOL_UPDATE: [];
    PREVENTFOOL_ANSWER_UPDATE: [];
  }

  interface RedPoints {
    preventFoolRP: boolean;
  }
}
