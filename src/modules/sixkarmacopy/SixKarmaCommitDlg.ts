/*
 * Lets the player spend might on a cheer for a sect, and shows its cost, the cheers left and the
 * rewards. The npc id given at opening decides the sect. A click and the timer both end in commit,
 * which checks before it asks the controller to deliver; success comes back as an event, after
 * which the dialog goes on or closes.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { SceneCopySixKarmaCfg } from "../config/SceneCopySixKarmaCfg";
import { showRewards } from "../lilian/showRewards";
import { CHEER_AREAS, P } from "./places";
import { SixKarmaCopyCtl } from "./SixKarmaCopyCtl";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaSceneModel } from "./SixKarmaSceneModel";
import { showCheersLeft } from "./showCheersLeft";
import { SixKarmaCommitUI } from "./ui/SixKarmaCommitUI";

const ALONE_MS = 800;

/** Here the player hands his might to a sect. */
export class SixKarmaCommitDlg extends SixKarmaCommitUI {
  private npcId = 0;

  protected override setOpenParam(npcId: number): void {
    this.npcId = npcId;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SIXKARMA_COPYINFO", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "SIXKARMA_COMMIT_SUCCESS", this, this.delivered);
    this.addAutoListener(this.btnCommit, "click", this, this.commit);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
    this.goOn();
  }

  override onClosed(type?: string): void {
    // A delivery that is still waiting must not go out after the dialog has closed.
    this.clearTimer(this, this.commit);
    super.onClosed(type);
  }

  private updateView(): void {
    const model = SixKarmaCopyModel.instance;
    // The table's area ids lie CHEER_AREAS above the sect numbers that the model uses, which count
    // from 1.
    const areaId = (SceneCopySixKarmaCfg.instance.getCfgByOccId(this.npcId)?.areaId ?? 0) - CHEER_AREAS;
    const [might, most] = model.getSoulProgressInfo();
    const [cost = 0] = BlendCfg.instance.getIntParam(P.cheerCost) ?? [];
    // The first figure is what is left today, not what has been used; at 0 the rewards are dimmed
    // to half.
    const [rewarded, mostRewarded] = model.getSoulRewardProgressInfo();
    model.setGlolveSkin(this.imgSect, areaId);
    this.txtName.text = model.getGloveName(areaId);
    this.txtMight.text = `${might}/${most}`;
    this.txtMight.color = might >= cost ? "#2be45c" : "#ff3e3e";
    this.txtCost.text = `${cost}`;
    showCheersLeft(this.txtLeft);
    this.txtRewards.text = rewarded > 0 ? `助威奖励（今日剩余${rewarded}/${mostRewarded}次）` : "今日助威奖励已领完";
    showRewards(this.rewardBox, model.getCheerRewards(areaId), 14);
    this.rewardBox.alpha = rewarded > 0 ? 1 : 0.5;
    // The check is silent here, as a mere redraw must not raise a notice.
    this.btnCommit.gray = !model.checkCanZhunhun(false);
  }

  private commit(): void {
    // Here the check may speak, so a vain click tells the player what is lacking.
    if (SixKarmaCopyModel.instance.checkCanZhunhun()) SixKarmaCopyCtl.instance.deliver(this.npcId);
  }

  /** With nothing left to give the player is done here, and whoever acts by himself goes for the next thing. */
  private delivered(): void {
    if (SixKarmaCopyModel.instance.checkCanZhunhun(false)) {
      this.goOn();
      return;
    }
    this.close();
    SixKarmaSceneModel.instance.nextByItself();
  }

  private goOn(): void {
    // Fires once. The next delivery is set only after the server has accepted this one, so a
    // refusal ends the run.
    if (SixKarmaSceneModel.instance.isAuto) this.timerOnce(ALONE_MS, this, this.commit);
  }
}
