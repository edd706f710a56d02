/*
 * Turns each configured milestone into a row with the points so far, the points needed and its
 * claim state. The rows are rebuilt from the model on opening and at each PAYREWARD_UPDATE, so a
 * claim changes what is shown through that event and not by itself.
 */
import { GlobalData } from "../../base/GlobalData";
import { PayRewardCfg } from "../config/PayRewardCfg";
import type { Claimable } from "../widgets/Claimable";
import { PayRewardCtrl } from "./PayRewardCtrl";
import { PayRewardModel } from "./PayRewardModel";
import { PayRewardRankAlertUI } from "./ui/PayRewardRankAlertUI";

/** What the wealth points of the day bring. "前往" leads back to the wheel below. */
export class PayRewardRankAlert extends PayRewardRankAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.TipsText.text = "每转1次获得1点财富值, 财富值每日0点重置";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PAYREWARD_UPDATE", this, this.showMilestones);
  }

  /**
   * An update replaces the rows without asking for a scroll to the top; opening does ask.
   */
  override onOpened(): void {
    super.onOpened();
    this.showMilestones();
    this.list.scrollToTop();
  }

  private showMilestones(): void {
    const model = PayRewardModel.instance;
    this.list.rows = PayRewardCfg.instance.rows.map(
      ({ grade, need, rewards }): Claimable => ({
        id: grade,
        text: `财富值达到${need}可领取`,
        progress: [model.caifu, need],
        rewards,
        state: model.getRewardStart(grade),
        // The grade is both the row's id and what the server is asked for.
        claim: () => PayRewardCtrl.instance.getPayRewardReward(grade),
        go: ["前往", () => this.close()],
      }),
    );
  }
}
