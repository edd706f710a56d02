/*
 * Ties the change of day and the opening of functions to the model's lanyuanHandler, which itself
 * decides whether the paper comes, so repeated events do no harm. Setup also fills
 * activityAllFacts, whose functions until then answer false and do nothing.
 */
import { GlobalData } from "../../base/GlobalData";
import { BaseCtrl } from "../common/BaseCtrl";
import { ActivityAllModel } from "./ActivityAllModel";
import { activityAllFacts } from "./facts";

/** Brings the day's paper when its day begins. */
export class ActivityAllCtrl extends BaseCtrl {
  static get instance(): ActivityAllCtrl {
    return BaseCtrl.single(ActivityAllCtrl);
  }

  override setup(): void {
    const show = (): void => ActivityAllModel.instance.lanyuanHandler();
    GlobalData.dispatcher.on("SERVER_DAY_CHANGE", this, show);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, show);
    activityAllFacts.hasIssue = () => ActivityAllModel.instance.hasIssue;
    activityAllFacts.showIssue = () => ActivityAllModel.instance.showIssue();
  }
}
