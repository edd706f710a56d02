/*
 * Hands the base page a cell class and a list of task ids, rebuilt from the config table and the
 * model's states on each call.
 */
import { MarriageTaskCfg } from "../config/marriageTables";
import { MarriageModel } from "./MarriageModel";
import { MarriageTaskItem } from "./MarriageTaskItem";
import { MarriageTaskPage } from "./MarriageTaskPage";
import { TaskState } from "./messages";

/** What can be taken comes first, what is over last. */
const ORDER = [TaskState.claimable, TaskState.running, TaskState.claimed] as const;

/** What the couple has to do today. */
export class MarriageTaskPanel extends MarriageTaskPage {
  protected readonly funcId = 901751;

  protected override initialize(): void {
    super.initialize();
    this.taskPane.cell = MarriageTaskItem;
  }

  protected tasks(): readonly number[] {
    const ids = MarriageTaskCfg.instance.getCfgs().map(({ taskID }) => taskID);
    const stateOf = (id: number): number => MarriageModel.instance.Task_get(id)?.[1] ?? TaskState.running;
    // One pass per state keeps table order within a state: ids 1, 2, 3 that are running,
    // claimable, running come out as 2, 1, 3.
    return ORDER.flatMap((state) => ids.filter((id) => stateOf(id) === state));
  }
}
