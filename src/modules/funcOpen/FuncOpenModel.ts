import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { ModulesUtil } from "../common/ModulesUtil";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { ActivityOpenModel } from "./ActivityOpenModel";
import { isMet, type OpenCondGroups, unmetText } from "./openConditions";

const NOT_LISTED = -1;
const CLOSED = 0;
const OPEN = 1;
const OPEN_STATES = [1, 3];
const FREE_FUNCTIONS = [0, 10000];

/** Whether a function is open for the player, and what opens it. Always worked out anew. */
export class FuncOpenModel {
  static get instance(): FuncOpenModel {
    return ModulesUtil.getInstance(FuncOpenModel);
  }

  /** States that features have decided themselves. */
  private readonly decided = new Map<number, number>();

  getFuncIsOpen(funcId: number): boolean {
    return FREE_FUNCTIONS.includes(funcId) || OPEN_STATES.includes(this.getFuncStateById(funcId));
  }

  /** -1 not listed, 0 not open, 1 open, 2 closed, 3 a further open state of some features. */
  getFuncStateById(funcId: number): number {
    const cfg = ActionOpenCfg.instance;
    const row = cfg.getCfgById(funcId);
    if (!row) return NOT_LISTED;
    if (!cfg.isOpids(funcId) || (DeviceInfoManager.isShenhe() && cfg.isShenheForbid(funcId))) return CLOSED;
    const decided = this.decided.get(funcId);
    if (decided !== undefined) return decided;
    if (cfg.isActivity(funcId)) return ActivityOpenModel.instance.getActivityStateById(funcId);
    return isMet(row.openCond as OpenCondGroups) ? OPEN : CLOSED;
  }

  /** Whether the entry shows, locked, before the function opens. */
  getFuncNeedShow(funcId: number): boolean {
    const shown = ActionOpenCfg.instance.getCfgById(funcId)?.showCond as OpenCondGroups | undefined;
    return this.getFuncIsOpen(funcId) || (!!shown && shown.length > 0 && isMet(shown));
  }

  getFuncOpenTipById(funcId: number): string {
    if (this.getFuncIsOpen(funcId)) return "";
    const row = ActionOpenCfg.instance.getCfgById(funcId);
    if (!row) return "功能未开启";
    return ActionOpenCfg.instance.isActivity(funcId) ? "活动未开启" : this.conditionText(funcId) || "功能未开启";
  }

  /** The text of what opens the function, "" when there is nothing to wait for. */
  getFuncOpenCondition(funcId: number): string {
    return this.conditionText(funcId);
  }

  getFuncPreviewTipById(funcId: number): string {
    return this.conditionText(funcId);
  }

  getCloseType1CloseLevel3Time(funcId: number): number {
    return Math.max(0, ActivityOpenModel.instance.getEndTime(funcId));
  }

  /** A feature decides the state of its function; it holds until the server's own state of it changes. */
  setActionOpen(funcId: number, state: number): void {
    const before = this.getFuncStateById(funcId);
    this.decided.set(funcId, state);
    if (this.getFuncStateById(funcId) !== before) GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [[funcId]]);
  }

  /** @internal The server has changed the state of these functions. */
  forgetDecided(funcIds: readonly number[]): void {
    for (const id of funcIds) this.decided.delete(id);
  }

  private conditionText(funcId: number): string {
    return unmetText((ActionOpenCfg.instance.getCfgById(funcId)?.openCond ?? []) as OpenCondGroups);
  }
}
