/*
 * Keeps the latest row for each scheduled function, keyed by function id, and announces changes
 * through the global dispatcher. A full list replaces the whole table, while setActivityOpen
 * overwrites a single row; both write before they raise their event, so listeners already read the
 * new state.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import type { ActivityRow } from "./messages";

/** The functions that the server opens by its own schedule. */
export class ActivityOpenModel {
  static get instance(): ActivityOpenModel {
    return ModulesUtil.getInstance(ActivityOpenModel);
  }

  private _table = new Map<number, ActivityRow>();

  updateActivityOpen([rows]: readonly [rows: readonly ActivityRow[]]): void {
    // Rows missing from the new list drop out here; if an id comes twice, the last row wins.
    this._table = new Map(rows.map((row) => [row[0], row]));
    const ids = rows.map(([funcId]) => funcId);
    GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [ids]);
    GlobalData.dispatcher.event("ACTION_PREVIEW_FUNC_OPEN_UPDATE", [ids]);
  }

  setActivityOpen(funcId: number, templateId: number, skinId: number, state: number): void {
    const before = this._table.get(funcId);
    // The end time and extra data of an earlier row are lost: they become 0 and an empty list.
    this._table.set(funcId, [funcId, templateId, skinId, state, 0, []]);
    if (before?.[3] !== state) GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [[funcId]]);
  }

  getActivityInfo(funcId: number): ActivityRow | null {
    return this._table.get(funcId) ?? null;
  }

  getAllActivityInfo(): readonly ActivityRow[] {
    return [...this._table.values()].sort((a, b) => a[0] - b[0]);
  }

  getTemplateId(funcId: number): number {
    return this._table.get(funcId)?.[1] ?? -1;
  }

  getSkinIdByFuncId(funcId: number): number {
    return this._table.get(funcId)?.[2] ?? -1;
  }

  getEndTime(funcId: number): number {
    return this._table.get(funcId)?.[4] ?? -1;
  }

  /**
   * Folds raw states of 4 and above into 1, so 5 reads as open; a function without a row reads 0.
   */
  getActivityStateById(funcId: number): number {
    const state = this._table.get(funcId)?.[3] ?? 0;
    return state >= 4 ? 1 : state;
  }

  getFuncIsOpen(funcId: number): boolean {
    return [1, 3].includes(this.getActivityStateById(funcId));
  }
}
