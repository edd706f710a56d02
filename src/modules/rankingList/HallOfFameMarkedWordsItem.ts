/*
 * Shows one ready message and sends it on a tap. The row's data carries all that the request
 * needs, so the item never asks the panel.
 */
import { WindowManager } from "../core/WindowManager";
import { HallOfFrameCtrl } from "./HallOfFrameCtrl";
import { HallOfFrameModel } from "./HallOfFrameModel";
import { Action } from "./hallMessages";
import { HallOfFameMarkedWordsItemUI } from "./ui/HallOfFameMarkedWordsItemUI";

const PICKER = 705;

/** A message that can be left in the hall of fame. */
export class HallOfFameMarkedWordsItem extends HallOfFameMarkedWordsItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.wordsTxt.style, { fontSize: 24, lineHeight: 40, color: "#ffffff", wordWrap: true });
  }

  override setData(choice: typeof this.data): void {
    super.setData(choice);
    if (choice) this.wordsTxt.innerHTML = choice[0];
  }

  override clickHandler(): void {
    super.clickHandler();
    if (!this.data) return;
    // The index counts in the full list of messages, empty ones included, so it can differ from
    // the row's position.
    const [, index, category, anonymous] = this.data;
    // The choice closes even if the day's messages are used up; then nothing is sent.
    WindowManager.instance.close(PICKER);
    if (HallOfFrameModel.instance.canWrite) {
      HallOfFrameCtrl.instance.sendHallShameMessage(index, category, Action.message, anonymous);
    }
  }
}
