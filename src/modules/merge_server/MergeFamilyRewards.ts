/*
 * Draws the milestones of the guild challenge as a sideways list, each cell comparing the points
 * it needs with the guild score in MergeModel. The list is filled on opening and again with each
 * MERGE_FAMILY_INFO_REPLY. A press on a ready cell publishes the claim through MergeCtrl and
 * changes nothing in the cell itself.
 */
import { GlobalData } from "../../base/GlobalData";
import type { ChallengeRow } from "../config/familyTables";
import { FamilyChallengeCfg } from "../config/familyTables";
import { ClaimState } from "../widgets/Claimable";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel } from "./MergeModel";
import { MergeFamilyRewardItemUI, MergeFamilyRewardsUI } from "./ui/MergeFamilyRewardsUI";

const [SIDEWAYS, GAP, FIRST_AT] = [2, 20, 12];

export class MergeFamilyRewardItem extends MergeFamilyRewardItemUI {
  protected override initialize(): void {
    super.initialize();
    // The row is read at the press, so this handler, bound once, follows whatever row the cell
    // holds by then.
    this.btnAlpha.on("click", this, () => MergeCtrl.instance.publishMergeFamilyGive(this.data?.id ?? 0));
  }

  override setData(row: ChallengeRow | null): void {
    super.setData(row);
    if (!row) return;
    // On a milestone specialReward is the score needed, whereas on a task it is the points gained.
    const { specialReward: needed, reward } = row;
    const points = MergeModel.instance.familyChallengeScore;
    const state = MergeModel.instance.challengeState(row);
    const [itemId = 0, count = 0] = reward[0] ?? [];
    this.item.dataSource = [itemId, count, 0, null];
    this.imgLight.skin = `longmaixunbao/icon_lmxb_jindu${points >= needed ? 2 : ""}.png`;
    // The bar is half full when the score sits exactly on this milestone and full once it is
    // passed. With milestones at 100 and 200, a score of 100 gives 0.5 on the first and 150 gives
    // 1. A score of 200 gives 1 on the second, as no higher one follows.
    const isPassed = points > needed || needed === FamilyChallengeCfg.instance.getMaxRewardScore();
    this.progressImg.scaleX = points < needed ? 0 : isPassed ? 1 : 0.5;
    this.progressImg.visible = points >= needed;
    this.gettedImg.visible = state === ClaimState.claimed;
    this.btnAlpha.visible = this.rpImg.visible = state === ClaimState.ready;
    this.scoreTxt.text = `${needed}`;
  }
}

/** What the points of the guild bring, from left to right. */
export class MergeFamilyRewards extends MergeFamilyRewardsUI {
  protected override initialize(): void {
    super.initialize();
    this.list.scrollDir = SIDEWAYS;
    this.list.itemRender = MergeFamilyRewardItem;
    this.list.spaceX = GAP;
    this.list.startXGap = FIRST_AT;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MERGE_FAMILY_INFO_REPLY", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    this.scoreTxt.text = `${MergeModel.instance.familyChallengeScore}`;
    this.list.datas = FamilyChallengeCfg.instance.getRewardCfgs();
    // The index counts within the list, so the data has to be set before scrolling.
    this.list.scrollToIndex(MergeCtrl.instance.getMergeFamilyChallengeRewardScrollIndex());
  }
}
