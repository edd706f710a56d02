/*
 * Common ground for activity pages: it finds the activity through the window's binding, asks the
 * server how it stands and sends operations on its rows. Subclasses supply the rows and read their
 * state from the model.
 */
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { ClaimPage } from "../widgets/ClaimPage";
import { ActivityCommonCtl } from "./ActivityCommonCtl";
import { ActivityCommonModel } from "./ActivityCommonModel";

/** A page of an activity that is made of rows alone. Which one it shows, its window is told before it opens. */
export abstract class ActivityCommonPage extends ClaimPage {
  /**
   * Bag and VIP events are listed too, since rows of subclasses depend on items held and on the
   * VIP level.
   */
  protected readonly changes = [
    "SERVER_ACTIVITY_BASE_UPDATE",
    "BAG_ADD_ITEM",
    "BAG_REMOVE_ITEM",
    "VIP_UPDATE",
  ] as const;

  getActionId(): number {
    return ActivityCommonModel.instance.getBindFuncId(this.panelId);
  }

  getMainActionId(): number {
    return ActionOpenCfg.instance.getParentFuncID(this.getActionId());
  }

  protected override get end(): number {
    const sub = this.getActionId();
    // The model gives 0 until a message has brought an end, and then the opening data answers
    // instead.
    return ActivityCommonModel.instance.getEndTime(sub) || ActivityOpenModel.instance.getEndTime(sub);
  }

  protected override ask(): void {
    const [main, sub] = [this.getMainActionId(), this.getActionId()];
    // An unbound window has id 0, so nothing is sent.
    if (main && sub) ActivityCommonCtl.instance.reqServerActivityBase(main, sub);
    else console.warn("功能id为0");
  }

  protected operate(rowId: number): void {
    ActivityCommonCtl.instance.reqServerActivityBaseOperate(this.getMainActionId(), this.getActionId(), [rowId]);
  }

  protected override refresh(): void {
    super.refresh();
    const banner = ActionOpenCfg.instance.templateOf(this.getActionId())?.banner;
    if (banner) this.bannerImg.skin = `activitycommon/${banner}`;
  }
}
