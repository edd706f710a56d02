/*
 * Gives tips a shared entrance, a tween of position and opacity, in place of the usual opening and
 * closing animation, which it switches off.
 */
import { Tween } from "../../engine/time/Tween";
import { BaseView } from "../core/BaseView";

interface Rise {
  readonly top?: number;
  readonly bottom?: number;
  readonly alpha?: number;
}

/** The base of tips that rise into the picture while play goes on. */
export class FloatingTip extends BaseView {
  private rising: Tween<FloatingTip> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
  }

  /**
   * Stops a rise still under way, so that two tweens don't write the same properties, and applies
   * the start values at once.
   */
  protected rise(from: Rise, to: Rise, ms: number): void {
    this.rising?.stop();
    Object.assign(this, from);
    this.rising = new Tween<FloatingTip>(this).to(to, ms).start();
  }

  protected override onCloseed(): void {
    // A tip closed during its rise must not go on being moved.
    this.rising?.stop();
    super.onCloseed();
  }
}
