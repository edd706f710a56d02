/*
 * Shows the tasks of one kind at a time, with tabs to choose between the kinds. Each config row is
 * joined with the player's task record to give text, progress and state. Building the rows also
 * refreshes the red dots of both tabs, so reading them has a side effect beyond the list.
 */
import type { RowOf } from "../../../content/table";
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { addKinds } from "../widgets/addKinds";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import type { ClaimFoot } from "../widgets/ClaimPage";
import type { CompPageTabList } from "../widgets/CompPageTabList";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonPage } from "./ActivityCommonPage";

/** Tasks of the day, and those that last as long as the activity. */
const KINDS = [1, 2] as const;
/**
 * Labels and dots are matched to KINDS by index, so the three lists must keep the same order and
 * length.
 */
const LABELS = ["每日任务", "累计任务"];
const DOTS = ["activityCommonDailyRP", "activityCommonForeverRP"] as const;
const FINISHED = 2;

export class ActivityCommonTaskPanel extends ActivityCommonPage {
  protected readonly title = "任务";
  protected readonly about = "完成盛会任务\n收集徽记，兑换珍宝";
  private kinds!: CompPageTabList;

  /**
   * The tabs must exist before the rows are read, since the rows ask them for the selected kind.
   */
  protected override initialize(): void {
    super.initialize();
    this.kinds = addKinds(
      this,
      KINDS.map((id, i) => ({ id, label: LABELS[i] ?? "", redPoint: DOTS[i] ?? "" })),
    );
  }

  /** Room for the choice between the kinds. */
  protected override get foot(): ClaimFoot {
    return {};
  }

  /**
   * The loop goes over both kinds, not just the selected one, so that a task ready on the hidden
   * tab still lights its dot.
   */
  protected override get rows(): readonly Claimable[] {
    for (const [i, kind] of KINDS.entries()) {
      RedPointCtrl.instance.setRPProperty(
        DOTS[i] ?? "",
        this.rowsOf(kind).some(({ state }) => state === ClaimState.ready),
      );
    }
    return this.rowsOf(this.kinds.getSelectGroupId());
  }

  private rowsOf(kind: number): Claimable[] {
    return ActivityCommonCfg.instance.getCfgsTask(this.getActionId(), kind).map((row) => this.rowOf(row));
  }

  private rowOf({ id, des, nodes, reward, jump }: RowOf<"activity_common_task">): Claimable {
    // Without a record both parts are undefined, and the row comes out as not yet.
    const [task, claimed] = ActivityCommonModel.instance.getTaskInfo(this.getActionId(), id) ?? [];
    // Progress is taken from the first node of the record. Without one, reached is 0 and the
    // target comes from the config: nodes whose first entry holds [5] in second place give 0 of 5.
    const [, reached = 0, target = nodes[0]?.[1]?.[0] ?? 0] = task?.[2][0] ?? [];
    const isFinished = task?.[1] === FINISHED;
    return {
      id,
      text: target > 0 ? des.replace("{0}", `${target}`) : des,
      progress: [reached, target],
      rewards: reward,
      state: claimed === 1 ? ClaimState.claimed : isFinished ? ClaimState.ready : ClaimState.notYet,
      // A claimed task may still be marked finished in its record, so the state above looks at the
      // claim first.
      claim: () => this.operate(id),
      go: jump > 0 ? ["前往", () => WindowManager.instance.openByActionId(jump)] : null,
    };
  }
}
