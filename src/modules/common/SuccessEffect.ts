/*
 * Plays a banner with a title picture, fades the title when the banner is complete, then closes
 * itself and calls back. Opening leads to play, which puts the banner on and lets showTitle follow
 * some frames later; the banner's end leads to fadeTitle, and the end of the fade to close.
 * Opening it again while it shows starts the same run from the beginning.
 */
import { layout } from "../../engine/layout/layout";
import { timer } from "../../engine/time/Timer";
import { Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { BaseView } from "../core/BaseView";
import { creatEff } from "./creatEff";
import type { SuccessParam } from "./SuccessEffectCtrl";

const FADE_MS = 300;
const EFFECT_LAYER = 7;

/** A banner that plays once, with a title that comes a moment later and fades at the end. */
export class SuccessEffect extends layout(
  BaseView,
  { width: 800, height: 400, centerX: 0, top: 140, mouseEnabled: false },
  [],
) {
  private readonly banner = creatEff(null, "Success", 11, 0, false);
  private readonly title = new Image();
  private callback: (() => void) | null = null;
  private fade: Tween<Image> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.layer = EFFECT_LAYER;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.banner.pos(-30, 106);
    this.title.anchorX = this.title.anchorY = 0.5;
    // Anchored in its middle, so 400 centres it in the width of 800.
    this.title.pos(400, 226);
  }

  set txtUrl(url: string) {
    this.title.skin = url;
  }

  protected override setOpenParam(param: SuccessParam | null): void {
    this.txtUrl = param?.[0] ?? "";
    // A new opening without a callback keeps one that is still waiting.
    if (param?.[1]) this.callback = param[1];
    // While it is already on the stage it restarts here; otherwise onOpened starts it.
    if (this.displayedInStage) this.play();
  }

  override onOpened(): void {
    super.onOpened();
    this.play();
  }

  play(callback: (() => void) | null = null): void {
    if (callback) this.callback = callback;
    // A fade left from the previous run would go on making the new title transparent.
    this.endFade();
    this.title.removeSelf();
    this.banner.on("complete", this, this.fadeTitle);
    this.addChild(this.banner);
    this.banner.play(0);
    timer.afterFrames(this.banner.durationFrame, this, this.showTitle);
  }

  override close(): void {
    // Taken out before anything else, so it runs once at most, and called last, when the view is
    // already closed.
    const callback = this.callback;
    this.callback = null;
    this.banner.stop();
    this.banner.off("complete", this, this.fadeTitle);
    // Closing early must not let the title turn up afterwards.
    timer.clear(this, this.showTitle);
    this.endFade();
    super.close();
    callback?.();
  }

  protected override onDestroy(): void {
    // Title and banner are off the view at times, so they are destroyed by hand rather than left
    // to the parent.
    this.title.destroy();
    this.banner.destroy();
    super.onDestroy();
  }

  private showTitle(): void {
    // The last fade may have left the title transparent.
    this.title.alpha = 1;
    this.addChild(this.title);
  }

  private fadeTitle(): void {
    this.banner.off("complete", this, this.fadeTitle);
    this.fade = new Tween(this.title)
      .to({ alpha: 0 }, FADE_MS)
      .onComplete(() => {
        this.title.skin = "";
        this.title.removeSelf();
        this.banner.removeSelf();
        this.close();
      })
      .start();
  }

  private endFade(): void {
    this.fade?.stop();
    this.fade = null;
  }
}
