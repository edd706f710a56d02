/*
 * Joins the table rows of the current round with the progress and state that the server has told,
 * and puts the round into the foot. Claiming sends a request through CarnivalCtrl, while go opens
 * the function where the task is done.
 */
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import type { ClaimFoot } from "../widgets/ClaimPage";
import { CarnivalCtrl } from "./CarnivalCtrl";
import { CarnivalModel } from "./CarnivalModel";
import { CarnivalPage } from "./CarnivalPage";

/** The tasks of a round; the next one begins when all are claimed. */
export class CarnivalTaskPage extends CarnivalPage {
  protected readonly title = "寻访任务";
  protected readonly about = "完成本轮全部任务\n开启下一轮更丰厚的奖励";

  protected get rows(): readonly Claimable[] {
    return CarnivalModel.instance.tasks.map(({ id, text, need, rewards, jump }) => {
      // The skipped first element is the task's id. A task that the server hasn't named starts at
      // progress 0 and can't be claimed yet.
      const [, progress = 0, state = ClaimState.notYet] = CarnivalModel.instance.getCarnivalTaskData(id) ?? [];
      return {
        id,
        text,
        rewards,
        progress: [progress, need],
        state: state as ClaimState,
        claim: () => CarnivalCtrl.instance.ReqGetTaskAward(id),
        go: ["前往", () => WindowManager.instance.openByActionId(jump)],
      };
    });
  }

  protected override get foot(): ClaimFoot {
    const [, , , cycle = 0, round = 0] = CarnivalModel.instance.carnivalData ?? [];
    const rounds = DataCfg.rows("carnival_task").filter((row) => row.cycle === cycle);
    // The highest round of the cycle is the total: rows of rounds 1, 1, 2 and 3 give "2/3" in
    // round 2. The leading 0 keeps Math.max from giving -Infinity when no row matches.
    return { text: `当前轮次：${round}/${Math.max(0, ...rounds.map((row) => row.round))}` };
  }
}
