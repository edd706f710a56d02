/*
 * Adapts the marriage token's task row: it is never locked, its title carries a coloured count,
 * and the weekly reward is claimed in another way.
 */
import type { RowOf } from "../../../content/table";
import { pownerNumToString } from "../common/numbers";
import { MarriageTokenTaskItem } from "../marriage_token/MarriageTokenTaskItem";
import { PassTokenCtrl } from "../pass_token/PassTokenCtrl";
import { isWeeklyReward } from "../pass_token/passes";
import { getPrizeStr } from "../recharge/prices";

const PAYMENTS = 214;
const [DONE, OPEN] = ["#168e2d", "#ef432c"];

/** A task of the soaring pass, or its weekly reward. */
export class SoaringTokenTaskItem extends MarriageTokenTaskItem {
  protected override isLocked(): boolean {
    return false;
  }

  protected override showTitle({ taskTitle, type }: RowOf<"pass_task">, progress: number, need: number): void {
    // Both numbers go through the same formatter, chosen by the task's type, so they stay
    // comparable.
    const [now, goal] = [progress, need].map((value) =>
      type === PAYMENTS ? getPrizeStr(value, false) : pownerNumToString(value),
    );
    const colour = progress === need ? DONE : OPEN;
    this.htmlTitle.innerHTML = `${taskTitle}<span style="color:${colour}">(${now}/${goal})</span>`;
  }

  protected override claim(row: RowOf<"pass_task">): void {
    // The weekly reward is claimed by its pass, so it must not reach the inherited claim, which
    // handles the ordinary tasks.
    if (isWeeklyReward(row)) PassTokenCtrl.instance.claimWeeklyReward(row.passId);
    else super.claim(row);
  }
}
