/*
 * Lists the growth rewards with the pet's progress and the state of each. Rows are rebuilt from
 * GuoqingModel on opening and on PET_REWARD_TARGET, so a claim shows once the server has sent new
 * state.
 */
import { GlobalData } from "../../base/GlobalData";
import { ClaimState } from "../widgets/Claimable";
import { GuoqingCtrl } from "./GuoqingCtrl";
import { GrowthState, GuoqingModel } from "./GuoqingModel";
import { FivewalkCopyTargetDialogUI } from "./ui/FeedingDialogsUI";

const GROWTH = 1;
/**
 * Translates the server's states into those of the list's widget; a state not listed here counts
 * as not yet reached.
 */
const stateOf: Readonly<Record<number, ClaimState>> = {
  [GrowthState.ready]: ClaimState.ready,
  [GrowthState.notYet]: ClaimState.notYet,
  [GrowthState.claimed]: ClaimState.claimed,
};

/** What the growth of the pet brings; a tap claims all that waits. */
export class GuoqingActivityUpDialog extends FivewalkCopyTargetDialogUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PET_REWARD_TARGET", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const model = GuoqingModel.instance;
    this.list.rows = model.growthRewards.map(({ id, describe, condition, reward }) => ({
      id,
      text: describe,
      progress: [model.curUp, condition],
      rewards: reward,
      state: stateOf[model.getRoleState(id)] ?? ClaimState.notYet,
      // The request carries the kind of reward and not the row's id, so it is the same from each
      // row.
      claim: () => GuoqingCtrl.instance.ActivityPetRewardGiveReq(GROWTH),
    }));
  }
}
