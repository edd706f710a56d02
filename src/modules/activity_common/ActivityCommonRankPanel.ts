/*
 * Adapts the shared ranking page to a common activity by answering which function it belongs to
 * and how its ranks are worded. The function id is looked up from the panel id, and the config
 * row, title, end time and parent function all hang on it. Opening the panel also asks the server
 * for the activity's base data.
 */
import { CrossRankPage } from "../activity_cizhou/CrossRankPage";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { DataCfg } from "../config/DataCfg";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { ActivityCommonCtl } from "./ActivityCommonCtl";
import { ActivityCommonModel } from "./ActivityCommonModel";

/** The ranking of an activity that is made of rows alone. */
export class ActivityCommonRankPanel extends CrossRankPage {
  getActionId(): number {
    return ActivityCommonModel.instance.getBindFuncId(this.panelId);
  }

  getMainActionId(): number {
    return ActionOpenCfg.instance.getParentFuncID(this.getActionId());
  }

  protected get title(): string {
    return ActionOpenCfg.instance.getCfgById(this.getActionId())?.name ?? "";
  }

  private get row() {
    return DataCfg.getCfgById("activity_common_rank", this.getActionId());
  }

  protected get rankType(): number {
    return this.row?.rankType ?? 0;
  }

  protected get valueName(): string {
    return this.row?.valueName ?? "";
  }

  /**
   * A ranking end time of 0 or none falls through to the end of the activity itself, which is why
   * this is || and not ??.
   */
  protected get end(): number {
    const sub = this.getActionId();
    return ActivityCommonModel.instance.getRankEndTime(sub) || ActivityOpenModel.instance.getEndTime(sub);
  }

  override onOpened(): void {
    super.onOpened();
    const [main, sub] = [this.getMainActionId(), this.getActionId()];
    // The request names both the parent function and its sub function, so nothing is sent when
    // either id is 0.
    if (main && sub) ActivityCommonCtl.instance.reqServerActivityBase(main, sub);
    else console.warn("功能id为0");
  }
}
