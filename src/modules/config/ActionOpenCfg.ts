import type { RowOf } from "../../../content/table";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Row = RowOf<"action_open">;

/** Operators whose functions only their own client has. */
const FOREIGN_OPERATORS = [3565, 3744];
const NEVER_LISTED = 4542;
/** The client type of an activity whose tabs are made of templates. */
export const MAIN_OF_TEMPLATES = 1;

/** The table of all functions of the game. */
export class ActionOpenCfg {
  static get instance(): ActionOpenCfg {
    return accessor(ActionOpenCfg);
  }

  private readonly rows = new Map<number, Row>();
  private readonly parents = new Map<number, number>();

  constructor() {
    const isApp = DeviceInfoManager.isApp;
    for (const row of DataCfg.rows("action_open")) {
      const isForeign = row.opIds.some((id) => FOREIGN_OPERATORS.includes(id));
      if (isApp ? row.noApp === 1 : isForeign) continue;
      this.rows.set(row.id, row);
      for (const id of row.group) if (id !== row.id) this.parents.set(id, row.id);
    }
  }

  getCfgById(id: number): Row | null {
    return this.rows.get(id) ?? null;
  }

  /** The functions of a group without its lead entry; null for a function that is not listed. */
  getSubFuncs(id: number): number[] | null {
    return this.getCfgById(id)?.group.slice(1) ?? null;
  }

  getMainFunc(id: number): number {
    const row = this.getCfgById(id);
    if (!row) return 0;
    return row.isSub === 1 ? this.getParentFuncID(id) : id;
  }

  getUIName(id: number): string {
    return this.getCfgById(id)?.uiName ?? "";
  }

  getParentFuncID(subID: number): number {
    const row = this.getCfgById(subID);
    if (!row) return 0;
    if (row.clientType === 2) return DataCfg.getCfgById("activity_common_strategy", subID)?.mainFuncId ?? 0;
    return this.parents.get(subID) ?? 0;
  }

  getOperatorCfg(): readonly Row[] {
    return this.filter((row) => row.place !== 0);
  }

  getBottomMoreCfg(): readonly Row[] {
    return this.filter((row) => row.more === 2);
  }

  getExpandCfg(): readonly Row[] {
    return this.filter((row) => row.expandCond.length > 0);
  }

  /** What shows an activity that is made of rows alone. */
  templateOf(id: number): RowOf<"activity_common_base"> | null {
    const templateId = this.getCfgById(id)?.templateId ?? 0;
    return templateId > 0 ? DataCfg.getCfgById("activity_common_base", templateId) : null;
  }

  getActivityCommonCfg(): readonly Row[] {
    return this.filter((row) => row.templateId > 0);
  }

  isActivity(id: number): boolean {
    return this.getCfgById(id)?.isActivity === 1;
  }

  isShenheForbid(id: number): boolean {
    return this.getCfgById(id)?.reviewForbid === 1;
  }

  isGMActivity(id: number): boolean {
    return this.getCfgById(id)?.gmKind === 2;
  }

  /** Whether the player's operator has the function. */
  isOpids(id: number): boolean {
    if (id === NEVER_LISTED) return false;
    const operators = this.getCfgById(id)?.opIds ?? [];
    return operators.length === 0 || operators.includes(PlatParams.op_id);
  }

  private filter(test: (row: Row) => boolean): readonly Row[] {
    return [...this.rows.values()].filter(test);
  }
}
