/*
 * Moves two bars to the same width at different speeds, so that the slower one shows for a moment
 * how much was lost. show turns a share into pixels and starts from full on the first call;
 * LayerBar calls moveTo with its own widths and times. The end of the trail counts as the end of
 * the whole move.
 */
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { FULL } from "./lifeLayers";

const FRONT_MS = 100;
const TRAIL_MS = 300;

/** A life bar whose loss is followed by a slower one. */
export class TwinBar {
  private readonly frontTween: Tween<Image>;
  private readonly trailTween: Tween<Image>;

  constructor(
    private readonly front: Image,
    private readonly trail: Image,
    private readonly settled: () => void,
    private readonly full = FULL,
  ) {
    this.frontTween = new Tween(front);
    this.trailTween = new Tween(trail);
  }

  show(share: number, isFirst: boolean): void {
    this.stop();
    if (isFirst) this.front.width = this.trail.width = this.full;
    // Rounds down to whole pixels: a share of 0.5 of 425 gives 212.
    this.moveTo(Math.floor(share * this.full), FRONT_MS, TRAIL_MS);
  }

  moveTo(width: number, frontMs: number, trailMs: number): void {
    this.frontTween.to({ width }, frontMs).start();
    this.trailTween.to({ width }, trailMs).onComplete(this.settled).start();
  }

  get isSettling(): boolean {
    return this.trailTween.isPlaying;
  }

  stop(): void {
    this.frontTween.stop();
    this.trailTween.stop();
  }
}
