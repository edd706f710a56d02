/*
 * Sets up the shared ranking page for the ingots spent in a day, with a jump to the window where
 * they can be spent.
 */
import { CrossRankPage } from "../activity_cizhou/CrossRankPage";
import { TimeUtil } from "../common/TimeUtil";
import { WindowManager } from "../core/WindowManager";

const [RANKING, STORE] = [902118, 75];

/** Who has spent most ingots today, on all servers. */
export class PayRankPanel extends CrossRankPage {
  protected readonly title = "消费榜";
  protected readonly rankType = RANKING;
  protected readonly valueName = "消费元宝";

  /**
   * Worked out at each reading, since the end moves on with the day.
   */
  protected get end(): number {
    return TimeUtil.getNextDay();
  }

  protected override jump(): void {
    WindowManager.instance.openByActionId(STORE);
  }
}
