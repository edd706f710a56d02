/*
 * Lists the entries of six_karma_award as rows with progress, rewards and a claim action. Opening
 * empties the list and calls reqSixdaoReward; the rows are built when SIX_DAO_REWARD_REPLY
 * arrives, from the config table, a count by SixSectsCtrl and the claimed ids in SixSectsModel.
 * The sect number given on opening plays no part in the rows.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { SixSectsLevelRewardUI } from "./ui/SixSectsLevelRewardUI";

/**
 * The id of the soul skill dialog in feature.ts, not the skill kind of the same name in
 * SixKarmaCfg.
 */
const SOUL_SKILL = 3049;
const NUMBER = "#ffd592";

/** What the soul skills of several sects bring together. It leads back to the skill that it was opened from. */
export class SixSectsLevelRewardAlert extends SixSectsLevelRewardUI {
  private type = 0;

  protected override setOpenParam(type: number | null): void {
    this.type = type ?? 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SIX_DAO_REWARD_REPLY", this, this.showRewards);
  }

  override onOpened(): void {
    super.onOpened();
    // Rows left from before would otherwise show old progress until the reply.
    this.list.rows = [];
    SixSectsCtrl.instance.reqSixdaoReward();
  }

  override close(type?: string): void {
    // Who is closed by the next screen doesn't come back over it.
    const isLeft = WindowManager.instance.isOpened(this.dialogId);
    super.close(type);
    // A type of 0 means that no sect was given, so there is no skill dialog to return to.
    if (isLeft && this.type > 0) WindowManager.instance.openDialog(SOUL_SKILL, this.type);
  }

  private showRewards(): void {
    this.list.rows = DataCfg.rows("six_karma_award").map(rewardOf);
    this.list.scrollToTop();
  }
}

/**
 * For task [3, 5] a count of 2 at level 5 gives progress [2, 3] and notYet; a count of 3 gives
 * ready. Being claimed is tested first, so it wins over the count.
 */
function rewardOf({ id, task: [needed = 0, level = 0], award }: RowOf<"six_karma_award">): Claimable {
  const reached = SixSectsCtrl.instance.getHunJiNumByLevel(level);
  const isTaken = SixSectsModel.instance.isLevelRewardGetted(id);
  const number = (value: number): string => formatHtmlStrByColor(NUMBER, `${value}`);
  return {
    id,
    text: `${number(needed)}个六势神技等级达到${number(level)}级`,
    progress: [reached, needed],
    rewards: award,
    state: isTaken ? ClaimState.claimed : reached >= needed ? ClaimState.ready : ClaimState.notYet,
    // No id is sent, because one request claims all rewards that are reached.
    claim: () => SixSectsCtrl.instance.reqSixdaoGiveReward(),
  };
}
