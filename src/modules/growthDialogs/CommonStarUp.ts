/*
 * Shows the stars reached as a centred row and drops the last one into place. The row is built
 * when the parameter arrives, and the animation starts in onOpened, so the parameter must come
 * first.
 */
import { Easing, Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { centerChainArr } from "../common/arrange";
import { STAR_GAINED } from "../common/SuccessEffectCtrl";
import { GrowthResult } from "./GrowthResult";
import type { StarUp } from "./results";

/**
 * Ten stars fill 9 * 64 + 96 + 9 * 4 = 708 of the 720 pixels, so an eleventh would not fit.
 */
const MOST = 10;
const STAR = 64;
const NEWEST = 96;
const GAP = 4;
const FALL_MS = 450;

/** A companion has gained a star: the newest one falls into its place. */
export class CommonStarUp extends GrowthResult {
  private readonly stars: Image[] = [];

  protected override initialize(): void {
    super.initialize();
    this.headImg.skin = STAR_GAINED;
  }

  protected override setOpenParam(result: StarUp | null): void {
    if (!result) return;
    this.showStars(Math.min(MOST, result.star));
    this.showGains(result);
  }

  override onOpened(): void {
    super.onOpened();
    // With a count of 0 there is no last star and nothing to animate.
    const newest = this.stars.at(-1);
    if (!newest) return;
    newest.scale(3, 3);
    newest.alpha = 0;
    new Tween(newest).to({ scaleX: 1, scaleY: 1, alpha: 1 }, FALL_MS).easing(Easing.Back.Out).start();
  }

  private showStars(count: number): void {
    // Empties the array while destroying the old images, so that a second opening doesn't add to
    // the first row.
    for (const star of this.stars.splice(0)) star.destroy();
    for (let i = 0; i < count; i++) {
      const star = new Image();
      const size = i === count - 1 ? NEWEST : STAR;
      star.skin = "common/img_common_xingxing.png";
      star.size(size, size).y = this.riseBox.height / 2;
      star.anchorY = 0.5;
      this.stars.push(this.riseBox.addChild(star));
    }
    centerChainArr(this.riseBox.width, this.stars, GAP);
  }
}
