/*
 * Fills in what the shared rank page asks for: the ranking to show, the moment it ends, and the
 * window that its jump opens, which feature.ts registers as MergeXunBaoPanel.
 */
import { CrossRankPage } from "../activity_cizhou/CrossRankPage";
import { WindowManager } from "../core/WindowManager";
import { MergeModel } from "./MergeModel";

const [RANKING, HUNT] = [35, 769];

/** Who has drawn most in the hunt of merged servers. */
export class MergeXunBaoRankPanel extends CrossRankPage {
  protected readonly title = "寻宝排行";
  protected readonly rankType = RANKING;
  protected readonly valueName = "积分";

  protected get end(): number {
    return MergeModel.instance.xunBaoEndTime;
  }

  protected override jump(): void {
    WindowManager.instance.open(HUNT);
  }
}
