import { WindowManager } from "../core/WindowManager";

const SUCCESS_EFFECT = 900302;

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
