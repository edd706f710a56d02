/**
 * Adds the tutorial's events and their arguments to the shared GameEvents; the empty export makes
 * this a module, as augmentation requires.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    GUIDE_REST_INITED: [];
    GUIDE_CUR_UPDATE: [];
    GUIDE_COMPLETE: [guideId: number];
    GUIDE_REGISTE_UI: [target: string];
    GUIDE_REMOVE_UI: [target: string];
    GUIDE_CLICK_TARGET: [target: number | undefined];
    GUIDE_CD_COMPLETE: [];
  }
}
