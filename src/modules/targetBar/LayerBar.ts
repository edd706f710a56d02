/*
 * Shows a life of several layers with one pair of bars and a picture of the next layer beneath. A
 * new share is split by layerOf into a layer index, counted from the last layer as 0, and a rest
 * in pixels. When layers are lost, sweep runs once for each of them and then hands over to settle,
 * which lets TwinBar move to the rest. The fields layers, index and rest are set before that,
 * since the tweens' callbacks read them later.
 */
import type { Text } from "../../engine/text/Text";
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { FULL, type LayerLook, layerOf, pictureOf } from "./lifeLayers";
import { TwinBar } from "./TwinBar";

const SWEEP_MS = 100;

interface Parts {
  /** The layer that is being worn down, over the next one. */
  readonly up: Image;
  readonly under: Image;
  readonly trail: Image;
  readonly count: Text;
}

/** The life of a boss: coloured layers, one over the other. Whole layers that a blow takes sweep away in turn. */
export class LayerBar {
  private readonly twin: TwinBar;
  private readonly sweepTween: Tween<Image>;
  private layers = 1;
  private index = 0;
  private rest = 0;

  constructor(
    private readonly parts: Parts,
    private readonly look: LayerLook,
    settled: () => void,
    private readonly full = FULL,
  ) {
    this.twin = new TwinBar(parts.up, parts.trail, settled);
    this.sweepTween = new Tween(parts.up);
  }

  show(share: number, layers: number, isFirst: boolean): void {
    const { index, rest } = layerOf(share, layers, this.full);
    // Has to be worked out before this.index is overwritten. Going from index 3 of four layers to
    // a share of 0.375 gives index 1, so two layers are lost and each sweep gets 100 / 2 = 50 ms.
    const lost = isFirst ? 0 : this.index - index;
    this.stop();
    this.layers = layers;
    this.index = index;
    this.rest = rest;
    if (isFirst) {
      this.parts.up.width = this.parts.trail.width = rest;
      this.setColor(index);
    } else if (lost > 0) {
      this.parts.trail.visible = false;
      this.sweep(lost, Math.floor(SWEEP_MS / lost));
    } else this.settle(SWEEP_MS);
  }

  get isSettling(): boolean {
    return this.twin.isSettling;
  }

  stop(): void {
    this.sweepTween.stop();
    this.twin.stop();
  }

  private sweep(left: number, step: number): void {
    // this.index is already the final layer, so with two lost this paints index + 2 first and
    // index + 1 next.
    this.setColor(this.index + left);
    this.sweepTween
      .to({ width: 0 }, step)
      .onComplete(() => {
        this.parts.up.width = this.full;
        if (left > 1) {
          this.sweep(left - 1, step);
          return;
        }
        this.parts.trail.width = this.full;
        this.settle(step);
      })
      .start();
  }

  private settle(step: number): void {
    this.setColor(this.index);
    this.parts.trail.visible = true;
    this.twin.moveTo(this.rest, step, 3 * step);
  }

  private setColor(index: number): void {
    const { up, under, count } = this.parts;
    up.skin = pictureOf(index, this.layers, this.look);
    under.visible = index > 0;
    if (index > 0) under.skin = pictureOf(index - 1, this.layers, this.look);
    count.text = `×${index + 1}`;
  }
}
