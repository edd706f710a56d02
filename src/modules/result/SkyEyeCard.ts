/*
 * Shows one reward and flips it by narrowing the card box to nothing, swapping back for front
 * while it has no width, and widening it again. New data lays the card face down once more.
 */
import { Easing, Tween } from "../../engine/time/Tween";
import type { ItemRecord } from "../player/messages";
import { SkyEyeCardUI } from "./ui/SkyEyeCardUI";

const HALF_TURN_MS = 130;

/** A reward that lies face down until somebody turns it. */
export class SkyEyeCard extends SkyEyeCardUI {
  /** Or is about to be. */
  isTurned = false;

  override setData(value: ItemRecord | null): void {
    super.setData(value);
    this.item.nameVisible = true;
    this.item.dataSource = value;
    this.isTurned = false;
    this.showFront(false);
  }

  turn(delay = 0): void {
    // Set before the delay runs, so callers that check the flag don't start a second flip while
    // the first one waits.
    this.isTurned = true;
    const { cardBox } = this;
    const open = new Tween<typeof cardBox>(cardBox).to({ scaleX: 1 }, 2 * HALF_TURN_MS).easing(Easing.Back.Out);
    new Tween<typeof cardBox>(cardBox)
      .to({ scaleX: 0 }, HALF_TURN_MS)
      .delay(delay)
      .onComplete(() => this.showFront(true))
      .chain(open)
      .start();
  }

  private showFront(on: boolean): void {
    this.frontBox.visible = on;
    this.backImg.visible = !on;
  }
}
