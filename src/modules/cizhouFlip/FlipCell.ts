/*
 * Draws one board cell as a face-down back or an open face with its item and multiplier. `show`
 * fills the face, then either calls `reveal` directly or hides the face, shrinks the back and
 * leaves `reveal` to a timer.
 */
import { Tween } from "../../engine/time/Tween";
import type { OpenCell } from "./messages";
import { FlipCellUI } from "./ui/FlipCellUI";

const [TURN_MS, SHOWN_MS] = [120, 100];

/** A card of the board. It turns when it has just been opened. */
export class FlipCell extends FlipCellUI {
  private turn: Tween<FlipCell> | null = null;
  private isOpen = false;

  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
  }

  show(opened: OpenCell | null, isNew: boolean): void {
    // A timer left from an earlier call would cut a new turn short.
    this.clearTimer(this, this.reveal);
    this.isOpen = opened !== null;
    if (opened) {
      const [, [id, count], multiple] = opened;
      this.item.dataSource = [id, count, 0, null];
      this.txtBaoji.text = multiple > 1 ? `暴击x${multiple}` : "";
    }
    if (opened && isNew) {
      this.hide();
      this.turn = new Tween<FlipCell>(this.backImg as never).to({ scaleX: 0 }, TURN_MS).start();
      // 120 + 100 = 220 ms after the start, so the face appears 100 ms after the back has shrunk
      // away.
      this.timerOnce(TURN_MS + SHOWN_MS, this, this.reveal);
    } else this.reveal();
  }

  private hide(): void {
    this.backImg.visible = true;
    this.faceImg.visible = this.item.visible = this.txtBaoji.visible = false;
  }

  private reveal(): void {
    this.turn?.stop();
    // The tween ends at 0, and a back shown again at that width could not be seen.
    this.backImg.scaleX = 1;
    this.backImg.visible = !this.isOpen;
    this.faceImg.visible = this.item.visible = this.txtBaoji.visible = this.isOpen;
  }
}
