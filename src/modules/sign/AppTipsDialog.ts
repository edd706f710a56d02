/*
 * Shows the app activity's texts in turn, one a second, with its title, time and reward button.
 * freshUI() builds the pieces from the record in SignModel, and tick() shows one of them and
 * renews the time. Both leave the window as it is while there is no record.
 */
import { GlobalData } from "../../base/GlobalData";
import { Text } from "../../engine/text/Text";
import { timeStampToDayHourMin } from "../common/timeFormats";
import { SignCtrl } from "./SignCtrl";
import { SignModel } from "./SignModel";
import { AppTipsDialogUI } from "./ui/AppRebateViewUI";

const SECOND = 1000;

/** What the app offers these days, one line after the other. */
export class AppTipsDialog extends AppTipsDialogUI {
  private pieces: readonly Text[] = [];
  private turn = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "APP_ACTIVITY_UPDATE", this, this.freshUI);
    this.addAutoListener(this.rewardBtn, "click", this, () => SignCtrl.instance.ReqZDGetActReward());
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.freshUI();
  }

  private freshUI(): void {
    const record = SignModel.instance.activityData;
    if (!record) return;
    const [, , from, texts, title] = record;
    this.titleTxt.text = title || "活动提示";
    // Disabled until the server's time has reached the start of the activity.
    this.rewardBtn.disabled = from > GlobalData.serverTime;
    this.boxs.removeChildren();
    // "a/b/c" gives three texts, of which tick() leaves one visible.
    this.pieces = texts.split("/").map((piece) => {
      const text = new Text();
      Object.assign(text, { text: piece, fontSize: 28, color: "#ffe9b8", width: 540, align: "center" });
      this.boxs.addChild(text);
      return text;
    });
    this.turn = 0;
    // Called at once, so the first text doesn't wait for the timer.
    this.tick();
  }

  private tick(): void {
    const record = SignModel.instance.activityData;
    if (!record) return;
    // The remainder wraps the turn: with three pieces, turn 4 shows index 1.
    for (const [i, piece] of this.pieces.entries()) piece.visible = i === this.turn % this.pieces.length;
    this.turn++;
    this.timeTex.text = timeStampToDayHourMin(record[1]);
  }
}
