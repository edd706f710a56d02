import { GlobalData } from "../../base/GlobalData";
import type { Make } from "../../engine/layout/blueprint";
import type { BaseDialog } from "./BaseDialog";
import type { BaseView } from "./BaseView";

export const PANEL = 1;
export const DIALOG = 2;

/** The file of a view, which exports nothing but the view. */
export type ViewFile = () => Promise<Readonly<Record<string, Make<BaseView> | Make<BaseDialog>>>>;

export type WindowRow = readonly [
  id: number,
  kind: typeof PANEL | typeof DIALOG,
  view: ViewFile,
  atlases: string | readonly string[] | null,
  /** 1: closes the other panels. */
  closeOthers: 0 | 1,
  /** 0: belongs to no function. */
  funcId: number,
];

/** The registry of all windows, joined from the lists of the features. */
export class WindowConfig {
  private static _instance: WindowConfig | null = null;
  private static readonly lists: (readonly WindowRow[])[] = [];

  private readonly rows = new Map<number, WindowRow>();
  private readonly shared = new Set<number>();

  static get instance(): WindowConfig {
    WindowConfig._instance ??= new WindowConfig(WindowConfig.lists.flat());
    return WindowConfig._instance;
  }

  /** Takes in the windows of a feature; called while the game bundle starts, before the registry is used. */
  static register(...lists: (readonly WindowRow[])[]): void {
    WindowConfig.lists.push(...lists);
    WindowConfig._instance = null;
  }

  constructor(rows: readonly WindowRow[]) {
    const funcTable = new Map<number, WindowRow>();
    for (const row of rows) {
      const [id, , , , , funcId] = row;
      if (this.rows.has(id)) throw new Error(`面板id--${id}重复!`);
      this.rows.set(id, row);
      if (funcId <= 0) continue;
      if (funcTable.has(funcId)) this.shared.add(funcId);
      funcTable.set(funcId, row);
    }
    GlobalData.funcTable = funcTable;
  }

  get ids(): readonly number[] {
    return [...this.rows.keys()];
  }

  getWindowConfigById(windowId: number): WindowRow | null {
    return this.rows.get(windowId) ?? null;
  }

  /** With `isSingle`, a function that has several windows answers 0. */
  getFuncIDByPanelId(panelId: number, isSingle = false): number {
    const funcId = this.rows.get(panelId)?.[5] ?? 0;
    return isSingle && this.shared.has(funcId) ? 0 : funcId;
  }
}
