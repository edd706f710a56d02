export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PREVENTFOOL_UPDATE: [];
    PREVENTFOOL_ANSWER_UPDATE: [];
  }

  interface RedPoints {
    preventFoolRP: boolean;
  }
}
