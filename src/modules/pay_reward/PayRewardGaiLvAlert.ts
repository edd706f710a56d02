/*
 * Shows the odds in the layout of the record window, adding one `OddsRow` to its list. Prizes come
 * from the weight table and percentages from a parameter, matched by their order, so the two have
 * to be kept in step.
 */
import { OddsRow } from "../commonAlert/OddsRow";
import { BlendCfg } from "../config/BlendCfg";
import { payRewardWeightCfg } from "../config/PayRewardCfg";
import { WindowManager } from "../core/WindowManager";
import { PayRewardCtrl } from "./PayRewardCtrl";
import { PayRewardMyRecordAlertUI } from "./ui/PayRewardMyRecordAlertUI";

const ODDS = 15005;
const RECORD = 198;

/** How likely each prize of the wheel is. Opened with a parameter it stands alone, else beside the player's record. */
export class PayRewardGaiLvAlert extends PayRewardMyRecordAlertUI {
  private readonly odds = OddsRow.create();

  protected override initialize(): void {
    super.initialize();
    this.titleTxt.text = "概率公示";
    this.boxList.addChild(this.odds);
    this.GAILV_SHOW_BTN.selected = true;
    this.MY_RECORD_BTN.on("click", null, () => PayRewardCtrl.instance.getPayRewardNotes());
  }

  protected override setOpenParam(param: unknown): void {
    // Any value but null and undefined hides both tabs, even 0 or false.
    this.GAILV_SHOW_BTN.visible = this.MY_RECORD_BTN.visible = param === null || param === undefined;
    // Read in pairs, of which the second number is shown: prize 0 takes index 1, prize 2 takes
    // index 5. Where one is missing, 0% appears.
    const numbers = BlendCfg.instance.getIntParam(ODDS) ?? [];
    this.odds.data = {
      title: "转盘奖励",
      odds: payRewardWeightCfg.instance
        .getWeightCfgs()
        .map(({ item: [id = 0, count = 0] }, i) => [[id, count], `${numbers[2 * i + 1] ?? 0}%`]),
    };
  }

  override onOpened(): void {
    super.onOpened();
    WindowManager.instance.close(RECORD);
  }
}
