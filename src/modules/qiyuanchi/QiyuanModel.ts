/*
 * Keeps the last reply about the wishes and spreads the news. An update replaces both values
 * first, then sets the red point and sends QIYUAN_UPDATE, so that listeners already read the new
 * state.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { wishes } from "./messages";

/** The wishes of today. */
export class QiyuanModel {
  static get instance(): QiyuanModel {
    return ModulesUtil.getInstance(QiyuanModel);
  }

  jhSdkprayTimes = 0;
  private isLit = false;

  isQiyuanRed(): boolean {
    return this.isLit;
  }

  update([today, isLit]: Replied<typeof wishes>): void {
    this.jhSdkprayTimes = today;
    this.isLit = isLit === 1;
    RedPointCtrl.instance.setRPProperty("qiyuanRP", this.isLit);
    GlobalData.dispatcher.event("QIYUAN_UPDATE");
  }
}
