/*
 * Combines the latest rebate message with the rebate table, group by group, where a group is the
 * type of a table row. The message gives the template, three scores and the claimed row ids; the
 * table gives the condition of each row. From these come the rows for the panel and one red dot
 * per group.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { ActivityCizhouModel } from "../activity_cizhou/ActivityCizhouModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Rebate } from "./messages";

const REBATE = 86130;
const SECOND = 1000;

/** Rewards for how often the player has drawn, by the kind of draw. */
export class ActivityCizhouRebateModel {
  static get instance(): ActivityCizhouRebateModel {
    return ModulesUtil.getInstance(ActivityCizhouRebateModel);
  }

  private info: Rebate | null = null;

  updatePnlInfo(info: Rebate): void {
    this.info = info;
    GlobalData.dispatcher.event("ActivityCizhou_RebateUpdate");
    // The red dots follow a second after the event, so listeners of the event still find the
    // earlier values.
    timer.after(SECOND, this, this.updateRedDot);
  }

  get templateId(): number {
    return this.info?.[0] ?? 0;
  }

  getEndTime(): number {
    return this.info?.[2] ?? 0;
  }

  getScoreByType(group: number): number {
    // The third score stands behind the claimed list, at index 6, so the gaps in this pattern
    // matter.
    const [, , , first = 0, second = 0, , third = 0] = this.info ?? [];
    // Groups count from 1: group 3 reads index 2, the third score. A group outside 1 to 3 scores
    // 0.
    return [first, second, third][group - 1] ?? 0;
  }

  hasGotReward(rowId: number): boolean {
    return this.info?.[5].includes(rowId) ?? false;
  }

  getRebateCfgs(
    templateId: number,
    group: number,
  ): readonly (readonly [row: RowOf<"operation_rebate">, isClaimed: boolean])[] {
    return DataCfg.rows("operation_rebate")
      .filter((row) => row.templateId === templateId && row.type === group)
      .map((row) => [row, this.hasGotReward(row.id)]);
  }

  getGroupList(): readonly number[] {
    const rows = DataCfg.rows("operation_rebate").filter(({ templateId }) => templateId === this.templateId);
    // The comparison is needed because a plain sort orders numbers as text, with 10 before 2.
    return [...new Set(rows.map(({ type }) => type))].sort((a, b) => a - b);
  }

  getRedDotName(group: number): `CizhouRebate${number}` {
    return `CizhouRebate${group}`;
  }

  getActivityText(index: number): string {
    return ActivityCizhouModel.instance.getActivitySpecialDesc(REBATE, index);
  }

  private updateRedDot(): void {
    for (const group of this.getGroupList()) {
      // With a score of 10, an unclaimed row with condition 10 lights the dot, while a claimed one
      // or one with condition 20 does not.
      const score = this.getScoreByType(group);
      const waits = this.getRebateCfgs(this.templateId, group).some(
        ([{ condition }, isClaimed]) => !isClaimed && score >= condition,
      );
      const name = this.getRedDotName(group);
      // The groups depend on the template in the message, so names are registered here, each
      // before its value is set.
      RedPointCtrl.instance.registerFuncIDProperty(REBATE, name);
      RedPointCtrl.instance.setRPProperty(name, waits);
    }
  }
}
