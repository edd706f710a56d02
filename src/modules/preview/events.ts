export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ACTION_PREVIEW_UPDATE: [];
    /** A new function has reached its button. */
    ACTION_PREVIEW_ENTER: [funcId: number];
    ActionPreviewPanelSHOW: [];
  }

  interface RedPoints {
    actionPreviewEnterRP: boolean;
  }
}
