/*
 * Shows short messages on one shared panel, so a new message replaces the one on screen instead of
 * queueing. Each call sets the text, puts the panel back at its start and runs two rises with a
 * pause between them, after which the panel is removed. Nothing shows for an empty text or while
 * isEnter returns false, which it does until another function is assigned.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { Tween } from "../../engine/time/Tween";
import { COLOR_WHITE, getColorByQuality } from "../common/colours";
import { LayerManager } from "../layer/LayerManager";
import { SystemNoticePanel } from "./SystemNoticePanel";

const START_Y = 500;
const STEP_Y = 60;
const STEP_MS = 80;
const ERROR_QUALITY = 5;
const EFFECT_LAYER = 7;

/** The toast: one line that rises a little above the middle of the screen. */
export class SystemNoticeManager {
  private static _instance: SystemNoticeManager | null = null;

  static get instance(): SystemNoticeManager {
    SystemNoticeManager._instance ??= new SystemNoticeManager();
    return SystemNoticeManager._instance;
  }

  /** Whether the player is in the world; before, there is nothing to show a toast on. */
  isEnter: () => boolean = () => false;
  private panel: SystemNoticePanel | null = null;
  private tween: Tween | null = null;

  addNotice(
    txt: string | readonly (string | number)[],
    isError = false,
    layer = EFFECT_LAYER,
    remainTime = 1000,
  ): void {
    const text = typeof txt === "string" ? txt : txt.join("");
    if (!this.isEnter() || !text) return;
    this.panel ??= new SystemNoticePanel();
    const panel = this.panel;
    LayerManager.instance.getLayerById(layer)?.addChild(panel);
    panel.setTxt(text, isError ? getColorByQuality(ERROR_QUALITY) : COLOR_WHITE);
    // The old tween must stop first, or its callback would move or remove the panel that now
    // carries the new text.
    this.tween?.stop();
    // The width is right only after setTxt, which fits the panel to its text.
    panel.pos((CommonConfig.viewWidth - panel.width) >> 1, START_Y);
    // With the default pause the panel goes from 500 to 440 in 80 ms, rests 1000 ms, goes on to
    // 380 in 80 ms and is gone after about 1160 ms.
    this.tween = this.rise(START_Y - STEP_Y, 0, () => {
      this.tween = this.rise(START_Y - STEP_Y * 2, remainTime, () => {
        panel.removeSelf();
        this.tween = null;
      });
    });
  }

  private rise(y: number, delay: number, then: () => void): Tween {
    const target = this.panel ?? { y };
    return new Tween(target).to({ y }, STEP_MS).delay(delay).onComplete(then).start();
  }
}
