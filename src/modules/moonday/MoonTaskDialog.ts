/*
 * Shows the festival's tasks as rows with progress, rewards and a state. Opening asks the server
 * for fresh tasks and draws what the model already holds; the reply then redraws through
 * ActivityMoonUpdate.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { FivewalkCopyTargetDialogUI } from "../guoqing/ui/FeedingDialogsUI";
import { ClaimState } from "../widgets/Claimable";
import { MoonCtrl } from "./MoonCtrl";
import { MoonModel } from "./MoonModel";

const FINISHED = 2;

/** What the festival asks for; a tap claims all that waits. */
export class MoonTaskDialog extends FivewalkCopyTargetDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.titleTex.text = "佳节任务";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityMoonUpdate", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    MoonCtrl.instance.ActivityFestivalTaskReq();
    this.show();
  }

  private show(): void {
    this.list.rows = MoonModel.instance.tasks.flatMap(([id, [task, claimed]]) => {
      const row = DataCfg.getCfgById("moon_task", id);
      // A task without a config row is left out, since flatMap drops the empty array.
      if (!row) return [];
      // Without a progress entry the row shows 0 of row.need; an entry such as [7, 3, 10] shows 3
      // of 10.
      const [, reached = 0, target = row.need] = task[2][0] ?? [];
      return {
        id,
        text: row.text.replace("{0}", `${row.need}`),
        progress: [reached, target] as const,
        rewards: row.award,
        state: claimed === 1 ? ClaimState.claimed : task[1] === FINISHED ? ClaimState.ready : ClaimState.notYet,
        // No id is sent, because the request claims every waiting task.
        claim: () => MoonCtrl.instance.ActivityFestivalTaskGiveReq(),
        go: ["前往", () => this.goTo(row.jump)] as const,
      };
    });
  }

  private goTo(funcId: number): void {
    this.close();
    WindowManager.instance.openByActionId(funcId);
  }
}
