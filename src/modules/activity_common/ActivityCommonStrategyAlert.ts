/*
 * Shows the picture and rewards of a coming activity and sends the reservation when the button is
 * clicked. The dialog does not close on the click: it waits for the success event of its own
 * function, then closes and opens the tab of the main function. Both ids are looked up anew at
 * each use, starting from the dialog's id.
 */
import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { DataCfg } from "../config/DataCfg";
import type { ItemRecord } from "../player/messages";
import { ActivityCommonCtl } from "./ActivityCommonCtl";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonStrategyAlertUI } from "./ui/ActivityCommonStrategyAlertUI";

const [SLOT, GAP, STAGE] = [100, 10, 720];

/** Shows a coming activity, which opens for whoever reserves it. */
export class ActivityCommonStrategyAlert extends ActivityCommonStrategyAlertUI {
  private get funcId(): number {
    return ActivityCommonModel.instance.getBindFuncId(this.dialogId);
  }

  private get mainFuncId(): number {
    return DataCfg.getCfgById("activity_common_strategy", this.funcId)?.mainFuncId ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this.reserveBtn.on("click", this, () => {
      ActivityCommonCtl.instance.reqServerActivityBaseOperate(this.mainFuncId, this.funcId);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SERVER_ACTIVITY_BASE_OPERATE_REPLY_SUCCESS", this, this.reserved);
  }

  override onOpened(): void {
    super.onOpened();
    // A missing config row gives no picture and an empty list instead of an error.
    const { picture = "", reward = [] } = DataCfg.getCfgById("activity_common_strategy", this.funcId) ?? {};
    this.pictureImg.skin = picture && `activitycommon/${picture}`;
    this.list.array = reward.map(([id, count]): ItemRecord => [id, count, 0, null]);
    // The last slot has no gap after it. Three rewards take 3 * 110 - 10 = 320, which puts the
    // list at x = (720 - 320) / 2 = 200.
    this.list.width = reward.length * (SLOT + GAP) - GAP;
    this.list.x = Math.floor((STAGE - this.list.width) / 2);
  }

  private reserved(funcId: number): void {
    // The event is sent for other common activities too, so an answer about another function must
    // not close this dialog.
    if (funcId !== this.funcId) return;
    // Read before closing, while the dialog still stands for its function.
    const main = this.mainFuncId;
    this.close();
    BottomTabCtrl.instance.openTabByFunc(main);
  }
}
