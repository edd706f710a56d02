/*
 * Builds one line of text for each win handed over on opening and shows them in a list as large as
 * its box. It is one page of a pair: its other tab opens dialog 1272, and once this page stands
 * open it closes that one.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getNameById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { RecordLines } from "../widgets/RecordLines";
import type { Won } from "./messages";
import { PayRewardMyRecordAlertUI } from "./ui/PayRewardMyRecordAlertUI";

const ODDS = 1272;

/** What the player has won, the latest first. */
export class PayRewardMyRecordAlert extends PayRewardMyRecordAlertUI {
  private readonly lines = RecordLines.create();

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.lines, { fontSize: 24, color: "#ffffff" });
    this.lines.size(this.boxList.width, this.boxList.height);
    this.boxList.addChild(this.lines);
    this.MY_RECORD_BTN.selected = true;
    this.GAILV_SHOW_BTN.on("click", null, () => WindowManager.instance.openDialog(ODDS));
  }

  /**
   * Without a parameter the list is emptied. Lines keep the order they come in, and a count of 3
   * ends a line in "*3".
   */
  protected override setOpenParam(param: readonly [wins: readonly Won[]] | null): void {
    this.lines.texts = (param?.[0] ?? []).map(([itemId, count]) => {
      const item = formatHtmlStrByColor("#ffd592", `${getNameById(itemId)}*${count}`);
      return `天赐鸿福,抽奖获得了${item}`;
    });
    this.lines.scrollTo(0, 0);
  }

  override onOpened(): void {
    super.onOpened();
    WindowManager.instance.close(ODDS);
  }
}
