import { WindowManager } from "../core/WindowManager";

const SUCCESS_EFFECT = 900302;

/** Words of banners that several features use. */
export const ACTIVATED = "resources/icon/title/font_jihuochenggong.png";
export const STAR_GAINED = "resources/icon/title/font_shengxing_shengxingchenggong.png";

export type SuccessParam = readonly [titleUrl: string, callback: (() => void) | null];

/** Celebrates what has succeeded. */
export class SuccessEffectCtrl {
  private static _instance: SuccessEffectCtrl | null = null;

  static get instance(): SuccessEffectCtrl {
    SuccessEffectCtrl._instance ??= new SuccessEffectCtrl();
    return SuccessEffectCtrl._instance;
  }

  /** Plays the banner with the picture of some words; a banner that still shows starts again. */
  play(titleUrl: string, callback: (() => void) | null = null): void {
    WindowManager.instance.open(SUCCESS_EFFECT, [titleUrl, callback] satisfies SuccessParam);
  }
}
