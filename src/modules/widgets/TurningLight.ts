/*
 * Turns one picture without end for as long as the view has its listeners: adding them starts the
 * tween kept in `turning`, removing them stops it.
 */
import { layout } from "../../engine/layout/layout";
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { BaseView } from "../core/BaseView";

/**
 * A full turn in 40 seconds makes 9 degrees a second.
 */
const TURN_MS = 40_000;

/** Rays that turn slowly behind something new. Its place is that of its middle. */
export class TurningLight extends layout(BaseView, { width: 0, height: 0, mouseEnabled: false }, [
  {
    type: "Image",
    var: "raysImg",
    skin: "immortal/img_common_huode02.png",
    width: 936,
    height: 936,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 0.77,
    scaleY: 0.77,
  },
]) {
  private turning: Tween<Image> | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.turning = new Tween(this.raysImg).to({ rotation: 360 }, TURN_MS).repeat(Number.POSITIVE_INFINITY).start();
  }

  protected override removeListeners(): void {
    this.turning?.stop();
    // The tween runs from the present angle to 360, so only a start at 0 makes its repeats join
    // without a jump.
    this.raysImg.rotation = 0;
    super.removeListeners();
  }
}
