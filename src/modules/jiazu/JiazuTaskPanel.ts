/*
 * Shows daily tasks and weekly merit rewards in one list, with two tabs to choose between them.
 * Opening asks for the player's record and draws at once from what the model already holds; the
 * answer then draws again through the dispatcher. Both kinds of row are turned into the same
 * `Claimable` shape, so the list needn't know which tab is chosen. Claims go out through
 * `JiazuCtrl`.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { JiazuTaskViewUI } from "./ui/JiazuTaskViewUI";

/**
 * Places of the buttons in `setBtns`, which must keep this order.
 */
const [TASKS, WEEK] = [0, 1];

/** What members do for their guild each day, and what the merit of a week brings. */
export class JiazuTaskPanel extends JiazuTaskViewUI {
  private readonly tabs = new BtnGroup<Button>();

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.btnTasks, this.btnWeek);
    // Chosen before the listener is added, so this first choice doesn't reach `turn`; `onOpened`
    // does the first drawing.
    this.tabs.selectedIndex = TASKS;
    this.tabs.on("change", this, this.turn);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIAZU_SELF_RES", this, this.show);
    this.addAutoListener(dispatcher, "JIAZU_GETLEVELTASK_RES", this, this.show);
    this.addAutoRegisteRedPoint(this.rpTasks, ["rp_gongfeng_task_reward"]);
    this.addAutoRegisteRedPoint(this.rpWeek, ["rp_gongfeng_week_reward"]);
  }

  override onOpened(): void {
    super.onOpened();
    // Progress short of a reward comes with the record only.
    JiazuCtrl.instance.familyUserReq();
    this.turn();
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  private turn(): void {
    // Scrolling belongs to a change of tab or a fresh opening. Answers from the server call `show`
    // alone, which asks for no jump to the top while someone is reading.
    this.show();
    this.list.scrollToTop();
  }

  private show(): void {
    this.txtMerit.text = `本周功勋 ${JiazuModel.instance.familyUser?.[2] ?? 0}`;
    this.list.rows = this.tabs.selectedIndex === WEEK ? weekRewards() : tasks();
  }
}

/**
 * Goes by the table and not by the record, so a task the record doesn't know still gets a row, as
 * not yet done with progress 0. A record row [7, 1, 3] becomes 7 → [1, 3], that is, claimable with
 * progress 3. Without any record the map is empty and all tasks stand at 0.
 */
function tasks(): Claimable[] {
  const records = new Map(JiazuModel.instance.familyUser?.[7].map(([id, ...rest]) => [id, rest] as const));
  return DataCfg.rows("family_task").map(({ id, name, need, exp, award, jump }) => {
    const [state = ClaimState.notYet, progress = 0] = records.get(id) ?? [];
    return {
      id,
      text: `${name}  <font color="#ffd592">功勋+${exp}</font>`,
      progress: [progress, need],
      rewards: award,
      state: state as ClaimState,
      claim: () => JiazuCtrl.instance.familyGetTaskRewardReq(id),
      go: jump > 0 ? ["前往", () => WindowManager.instance.openByActionId(jump)] : null,
    };
  });
}

/**
 * Progress is cut off at the goal: a merit of 120 shows as 100 of 100 where 100 is asked for, and
 * as 120 of 200 in a row that asks for 200.
 */
const weekRewards = (): Claimable[] =>
  JiazuModel.instance.weekRewards.map(({ row: { id, expReq, rewardItem }, reached, state }) => ({
    id,
    text: `本周功勋达到${expReq}`,
    progress: [Math.min(reached, expReq), expReq],
    rewards: rewardItem,
    state,
    claim: () => JiazuCtrl.instance.familyGetTaskWeekRewardReq(id),
  }));
