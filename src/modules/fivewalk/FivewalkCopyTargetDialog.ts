/*
 * Turns each configured target into a list row with its progress, rewards, claim state and claim
 * action. The rows are built anew on opening and at each FIVEWALK_TARGET_UPDATE, so nothing is
 * kept between draws.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { FivewalkCopyTargetDialogUI } from "../guoqing/ui/FeedingDialogsUI";
import { ClaimState } from "../widgets/Claimable";
import { FivewalkCtrl } from "./FivewalkCtrl";
import { FivewalkModel } from "./FivewalkModel";

/** What the player has achieved in the realm. */
export class FivewalkCopyTargetDialog extends FivewalkCopyTargetDialogUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FIVEWALK_TARGET_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTex.text = "幻境成就";
    this.show();
  }

  private show(): void {
    const { instance: model } = FivewalkModel;
    this.list.rows = DataCfg.rows("five_elements_target").map((row) => {
      // A target without a third node needs 0 and therefore counts as reached.
      const [reached, needed] = [model.progressOf(row), row.nodes[2] ?? 0];
      const open = reached >= needed ? ClaimState.ready : ClaimState.notYet;
      return {
        id: row.id,
        text: row.desc,
        progress: [Math.min(reached, needed), needed] as const,
        rewards: row.rewards,
        state: model.isClaimed(row) ? ClaimState.claimed : open,
        claim: () => FivewalkCtrl.instance.claimTarget(row.id),
      };
    });
  }
}
