/*
 * Flies a letter from beyond the right edge to the middle of the view, fades it out and then calls
 * back. The steps form a chain: the atlas loads, the flight runs, the fade follows, and only then
 * is the caller told.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { loader } from "../../engine/loader/LoaderManager";
import { Easing, Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { LayerManager } from "../layer/LayerManager";

const ATLAS = "res/atlas/story.atlas";
const SIZE = 96;
const FLIGHT_MS = 1100;
const READ_MS = 300;
/**
 * Scale at the end of the flight: 96 pixels become 144.
 */
const GROWS = 1.5;

/** Lets pictures fly along a curve. */
export class BezierFlyHelp {
  /** A letter comes down on the wind: with it the game begins. */
  playGameStartFly(done: () => void): void {
    // The picture comes from this atlas, so the flight waits for it.
    loader.load(ATLAS, () => this.flyIn(done));
  }

  private flyIn(done: () => void): void {
    const { viewWidth, viewHeight } = CommonConfig;
    const letter = new Image();
    letter.skin = "story/icon_mail.png";
    letter.size(SIZE, SIZE);
    // Turning and growing happen around the letter's middle, which is also the point that moves.
    letter.anchorX = letter.anchorY = 0.5;
    letter.mouseEnabled = false;
    LayerManager.instance.addToEffectLayer(letter);
    const from = { x: viewWidth + SIZE, y: viewHeight * 0.1 };
    const bend = { x: viewWidth * 0.1, y: viewHeight * 0.2 };
    const to = { x: viewWidth / 2, y: viewHeight * 0.52 };
    const flight = new Tween({ share: 0 }).to({ share: 1 }, FLIGHT_MS).easing(Easing.Quadratic.Out);
    flight
      .onUpdate((share) => {
        // A quadratic Bézier curve: `bend` pulls the path without lying on it. On a view 720 wide,
        // x at share 0.5 is 0.25 * 816 + 0.5 * 72 + 0.25 * 360 = 330.
        const at = (axis: "x" | "y"): number =>
          (1 - share) ** 2 * from[axis] + 2 * share * (1 - share) * bend[axis] + share ** 2 * to[axis];
        letter.pos(at("x"), at("y"));
        letter.rotation = (1 - share) * 200;
        letter.scale(0.6 + (GROWS - 0.6) * share);
      })
      .onComplete(() => {
        new Tween(letter as { alpha: number })
          .to({ alpha: 0 }, READ_MS)
          .onComplete(() => {
            letter.destroy();
            done();
          })
          .start();
      })
      .start();
  }
}
