/*
 * Shows the draw rebates as claimable rows. Each configured row takes its state from MergeModel,
 * and its claim goes out through MergeCtrl with the row's id.
 */
import { MergeCfg } from "../config/MergeCfg";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel } from "./MergeModel";

const BY_DRAWS = 1;

/** What draws in the hunt bring besides. */
export class MergeXunBaoRebatePage extends ClaimPage {
  protected readonly title = "寻宝返利";
  protected readonly about = "寻宝次数越多\n返利越丰厚";
  protected readonly changes = ["MERGE_REBATE_INFO_REPLY"] as const;

  protected override get end(): number {
    return MergeModel.instance.xunBaoEndTime;
  }

  protected override ask(): void {
    MergeCtrl.instance.askHunt();
  }

  protected get rows(): readonly Claimable[] {
    // A table that comes back null or undefined gives an empty page, since [] stands in for it
    // before the rows are mapped.
    return (MergeCfg.instance.getMergeRebateArr(BY_DRAWS) ?? []).map(({ id, need, award }) => ({
      id,
      text: `累计寻宝${need}次`,
      rewards: award,
      state: MergeModel.instance.rebateState(id),
      claim: () => MergeCtrl.instance.claimRebate(id),
    }));
  }
}
