/*
 * Fills the dialog with the earnings that OfflineModel holds at the moment of opening, so they
 * must be stored before the dialog is opened.
 */
import { msToDayHourMin } from "../common/timeFormats";
import { COPPER, EXPERIENCE } from "../player/currencies";
import type { ItemRecord } from "../player/messages";
import { OfflineModel } from "./OfflineModel";
import { OfflineAlertUI } from "./ui/OfflineAlertUI";

const MINUTE = 60_000;

/** Tells what the role has earned while the player was away. */
export class OfflineAlert extends OfflineAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.okBtn.on("click", this, this.close);
  }

  override onOpened(): void {
    super.onOpened();
    const [experience, copper, minutes] = OfflineModel.instance.earnings;
    // The minutes become milliseconds for the formatter; when it yields no text, the line says
    // less than a minute.
    this.timeTxt.text = `离线时长 ${msToDayHourMin(minutes * MINUTE, 1) || "不足一分钟"}`;
    this.list.array = [
      [EXPERIENCE, experience, 0, null],
      [COPPER, copper, 0, null],
    ] satisfies ItemRecord[];
  }
}
