import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { StickViewUI } from "./ui/StickViewUI";

const HALF = 36;
const WAY = 50;
const BECKON_MS = 600;

/** The stick under the player's finger. */
export class StickView extends StickViewUI {
  private beckoning: Tween<Image> | null = null;

  point(x: number, y: number): void {
    this.beckoning?.stop();
    this.knob.pos(x - HALF, y - HALF);
  }

  /** The knob shows by itself how it is used. */
  beckon(): void {
    this.point(0, 0);
    this.beckoning = new Tween<Image>(this.knob)
      .to({ x: WAY - HALF }, BECKON_MS)
      .repeat(Number.POSITIVE_INFINITY)
      .yoyo()
      .start();
  }

  protected override onCloseed(): void {
    super.onCloseed();
    this.beckoning?.stop();
  }
}
