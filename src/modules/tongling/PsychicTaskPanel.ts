/*
 * Shows the tasks that come before the companion, a preview of its figure, and a box that appears
 * once checkTaskFinish agrees. News of the companion or of a claimed task redraws all four items
 * and the box from PsychicModel.
 */
import { GlobalData } from "../../base/GlobalData";
import { PsychicRankCfg } from "../config/StarRankCfg";
import { SkinModel } from "../ride/SkinModel";
import { companion } from "./companion";
import { PsychicCtrl } from "./PsychicCtrl";
import { PsychicModel } from "./PsychicModel";
import { PsychicTaskViewUI } from "./ui/PsychicTaskViewUI";

/** What has to be done before the spirit companion comes. */
export class PsychicTaskPanel extends PsychicTaskViewUI {
  private readonly model = SkinModel.create();

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.conAvatar.addChild(this.model);
    this.btn.on("click", this, () => PsychicCtrl.instance.Open());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_INFO", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_TASK_REPLY", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    // The first look in the rank table serves as the preview; show both sets the figure and
    // returns the text for its name.
    const [first = 0] = PsychicRankCfg.instance.showIds;
    this.txtRideName.text = this.model.show(first, companion.shareType);
    this.refresh();
  }

  private refresh(): void {
    // The items stand for tasks 1 to 4 by their place. Module 0 is the one for which an item sends
    // claims.
    for (const [i, item] of [this.item_0, this.item_1, this.item_2, this.item_3].entries()) item.setInfo(0, i + 1);
    this.boxActive.visible = PsychicModel.instance.checkTaskFinish();
  }
}
