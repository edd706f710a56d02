/*
 * Builds the lookup tables that lead from a panel id or an enter function id to a tab row, and
 * from a panel id to its red points. init fills them from the tab list and the template activities
 * and passes the points of panels that have a function on to RedPointCtrl. registerOtherRedPoint
 * then adds points gathered from other rows, so it needs the rows of init. Both check one flag,
 * which registerOtherRedPoint sets; after that neither does anything more.
 */
import type { RedPoint } from "../../base/GameEvents";
import { ActionOpenCfg, MAIN_OF_TEMPLATES } from "../config/ActionOpenCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowConfig } from "../core/WindowConfig";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { collected, type TabRow, tabRowsOf, tabs } from "./tabRows";

/** Activities that consist of templates have a row as all others: one tab for each template. */
function rowsOfTemplates(): TabRow[] {
  const mains = DataCfg.rows("action_open").filter(({ clientType }) => clientType === MAIN_OF_TEMPLATES);
  return mains.map(({ id, group }) => {
    // The first id of a group is skipped, and sub-functions without a template drop out: of [10,
    // 11, 12] with a template for 12 alone, one tab remains.
    const templates = group.slice(1).flatMap((sub) => ActionOpenCfg.instance.templateOf(sub) ?? []);
    return [
      templates.map(({ panelId }) => [panelId]),
      templates.map(({ funcName }) => funcName),
      templates.map(({ rp }) => [[rp]]),
      templates.map(({ nextUiName }) => nextUiName),
      id,
      2,
    ];
  });
}

/** Which tab row a panel belongs to, and the red points of its tabs. */
export class BottomTabConfig {
  private static _instance: BottomTabConfig | null = null;

  static get instance(): BottomTabConfig {
    BottomTabConfig._instance ??= new BottomTabConfig();
    return BottomTabConfig._instance;
  }

  private readonly _table = new Map<number, TabRow>();
  private readonly _tabEnterTable = new Map<number, TabRow>();
  private readonly _redTable = new Map<number, readonly RedPoint[]>();
  private _inited = false;

  init(): void {
    if (this._inited) return;
    for (const row of [...tabRowsOf(tabs), ...rowsOfTemplates()]) this.addRow(row);
  }

  registerOtherRedPoint(): void {
    if (this._inited) return;
    this._inited = true;
    for (const [panelId, funcIds] of collected) this.collect(panelId, funcIds);
  }

  getTabInfoByPanelId(panelId: number): TabRow | null {
    return this._table.get(panelId) ?? null;
  }

  getTabInfoByEnterId(funcId: number): TabRow | null {
    return this._tabEnterTable.get(funcId) ?? null;
  }

  getRpsByPanelId(panelId: number): readonly RedPoint[] {
    return this._redTable.get(panelId) ?? [];
  }

  private addRow(row: TabRow): void {
    const [panels, , redPoints, , enterFuncId] = row;
    // A difference is only reported; panels beyond the end of the red points get an empty list
    // below.
    if (panels.length !== redPoints.length) {
      console.error("bottom_tab_config长度不一致：", panels.length, redPoints.length);
    }
    if (enterFuncId > 0) {
      if (this._tabEnterTable.has(enterFuncId)) {
        console.error("bottom_tab_config中重复注册功能id..............", enterFuncId);
      }
      // After a duplicate, the later row is the one that is found.
      this._tabEnterTable.set(enterFuncId, row);
    }
    for (const [tab, ids] of panels.entries()) {
      for (const [place, panelId] of ids.entries()) this.addPanel(row, panelId, redPoints[tab]?.[place] ?? []);
    }
  }

  private addPanel(row: TabRow, panelId: number, names: readonly RedPoint[]): void {
    if (this._table.has(panelId)) console.error(`bottom_tab_config中重复注册面板..............${panelId}`);
    this._table.set(panelId, row);
    this._redTable.set(panelId, names);
    const funcId = WindowConfig.instance.getFuncIDByPanelId(panelId, true);
    if (funcId > 0) RedPointCtrl.instance.registerFuncIDPropertys(funcId, names);
    else console.warn("面板没有功能id", panelId);
  }

  private collect(panelId: number, funcIds: readonly number[]): void {
    // The key counts as a panel id if a row holds it, else as a function id.
    const hasRow = this._table.has(panelId);
    // Points that are tied to a function that isn't there would never light.
    if (!hasRow && !ActionOpenCfg.instance.getCfgById(panelId)) return;
    const keyFunc = hasRow ? WindowConfig.instance.getFuncIDByPanelId(panelId, true) : panelId;
    for (const funcId of funcIds) {
      const row = this.getTabInfoByEnterId(funcId);
      // Features that aren't there have no row, and no red points either.
      if (!row) continue;
      // Points already tied to the function take precedence over those of its row, and don't join
      // the panel's own list.
      const tied = RedPointCtrl.instance.getPropertysByFuncID(funcId);
      if (tied.length > 0) {
        RedPointCtrl.instance.registerFuncIDPropertys(keyFunc, tied);
        continue;
      }
      // Tabs and places are flattened away: [[["a"], ["b"]], [["c"]]] becomes a, b, c.
      const names = row[2].flat(2);
      if (keyFunc > 0) RedPointCtrl.instance.registerFuncIDPropertys(keyFunc, names);
      // A new array, because the stored one may belong to a tab row, which appending in place
      // would change.
      if (hasRow) this._redTable.set(panelId, [...this.getRpsByPanelId(panelId), ...names]);
    }
  }
}
