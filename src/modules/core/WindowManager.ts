import { HttpFileSystem } from "../../base/background/HttpFileSystem";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Make } from "../../engine/layout/blueprint";
import { Loader } from "../../engine/loader/Loader";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { Heap } from "../../utils/collections/Heap";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { TweenUtil } from "../common/TweenUtil";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LayerManager } from "../layer/LayerManager";
import { LoadingCtrl } from "../loading/LoadingCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SoundCtrl } from "../sound/SoundCtrl";
import type { BaseDialog } from "./BaseDialog";
import type { BaseView } from "./BaseView";
import { DIALOG, WindowConfig, type WindowRow } from "./WindowConfig";
import { windowRules } from "./windowRules";

interface OpenEntry {
  readonly id: number;
  isOpen: boolean;
  /** When the closed window ends, on the device's clock. */
  timeout: number;
  /** The entry's place in the close queue, kept by the heap. */
  pointer: number;
  /** Counts the openings: only the newest one may finish its loading. */
  opening: number;
  /** The atlases are counted for this window until it ends. */
  holdsAtlases: boolean;
}

export const KEPT_ATLASES = [
  "common",
  "bottom_tab",
  "common_sg",
  "bottom",
  "chat",
  "zhujiemian",
  "left_top",
  "right_top",
  "item",
].map((name) => `res/atlas/${name}.atlas`);

/** The one road by which windows open and close. */
export class WindowManager {
  private static _instance: WindowManager | null = null;

  static get instance(): WindowManager {
    WindowManager._instance ??= new WindowManager();
    return WindowManager._instance;
  }

  /** When false, finished loads put no window on the screen any more. */
  enableLoad = true;
  private readonly panels = new Map<number, BaseView>();
  private readonly dialogs = new Map<number, BaseDialog>();
  private readonly classes = new Map<number, Make<BaseView> | Make<BaseDialog>>();
  private readonly entries = new Map<number, OpenEntry>();
  private readonly closeQueue = new Heap<OpenEntry>((a, b) => a.timeout < b.timeout);
  private readonly params = new Map<number, unknown>();
  private readonly atlasLists = new Map<number, readonly string[]>();
  private readonly cacheRes = new Set<string>();
  private waiting: { readonly id: number; readonly param: unknown }[] = [];
  private held: Map<number, unknown> | null = null;

  private constructor() {
    for (const url of KEPT_ATLASES) this.addCacheRes(url);
    timer.every(1000, this, this.disposeClosed);
  }

  open(windowId: number, param: unknown = null, zOrder = 0): void {
    const id = windowRules.windowToOpen(windowId);
    if (!id) return;
    const row = this.getWindowConfigById(id);
    if (this.isOpened(id) && !this.comesLater(id)) {
      this.keepParam(id, param);
      const live = this.panels.get(id) ?? this.dialogs.get(id);
      attempt(id, () => live?.setOpenParamInterface(param));
      return;
    }
    if (!row) {
      reportUnknown(id);
      return;
    }
    const funcId = row[5];
    if (funcId !== 0 && !FuncOpenModel.instance.getFuncIsOpen(funcId)) {
      SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(funcId), true);
      return;
    }
    if (row[1] === DIALOG) {
      this.openDialog(id, param, zOrder);
      return;
    }
    this.openPanel(id, param, zOrder);
  }

  /** A panel of a tab row comes with its bar, ground and way back, whoever opens it. */
  openPanel(windowId: number, param: unknown = null, zOrder = 0): void {
    const row = this.getWindowConfigById(windowId);
    if (!row) {
      reportUnknown(windowId);
      return;
    }
    if (BottomTabCtrl.instance.mustBring(windowId)) {
      BottomTabCtrl.instance.openTabByPanel(windowId, param);
      return;
    }
    const opening = this.openEntry(windowId);
    const live = this.panels.get(windowId);
    // A panel that is on its way out is closed: it opens anew, with all that this brings.
    if (live && TweenUtil.stopPanelOut(live)) live.removeSelf();
    GlobalData.dispatcher.event("PANEL_OPEN", windowId);
    if (BottomTabConfig.instance.getTabInfoByPanelId(windowId)) LoadingCtrl.instance.showLoading(windowId);
    this.keepParam(windowId, param);
    this.load(row, opening, (View) => this.showPanel(row, View as Make<BaseView>, zOrder));
  }

  openDialog(dialogId: number, param: unknown = null, zOrder = 0): void {
    const row = this.getWindowConfigById(dialogId);
    if (!row) {
      reportUnknown(dialogId);
      return;
    }
    const { isNeverHeld, isClosedInReview } = windowRules.of(dialogId);
    if (this.held && !isNeverHeld) {
      this.held.set(dialogId, param);
      return;
    }
    if (isClosedInReview && DeviceInfoManager.isIOSShenhe()) {
      SystemNoticeManager.instance.addNotice("该功能未开放", true);
      return;
    }
    if (this.mustWait(dialogId, param)) return;
    this.keepParam(dialogId, param);
    const opening = this.openEntry(dialogId);
    GlobalData.dispatcher.event("PANEL_OPEN", dialogId);
    LoadingCtrl.instance.showLoading(dialogId);
    this.load(row, opening, (View) => this.showDialog(row, View as Make<BaseDialog>, zOrder));
  }

  /** True when an instance was closed. `isFromPanel`: the view closes itself and only the bookkeeping is left. */
  close(windowId: number, _param: unknown = null, isFromPanel = false, sort = true): boolean {
    if (!this.isOpened(windowId)) return false;
    this.params.delete(windowId);
    LoadingCtrl.instance.hideLoading(windowId);
    this.closeEntry(windowId);
    GlobalData.dispatcher.event("PANEL_CLOSE", windowId);
    if (sort) this.openWaiting(windowId);
    if (isFromPanel) return false;
    const panel = this.panels.get(windowId);
    const dialog = this.dialogs.get(windowId);
    if (panel?.needOpenOrCloseAnim && panel.displayedInStage) TweenUtil.PlayPanelOut(panel, () => leave(panel));
    else if (panel) leave(panel);
    if (dialog) leave(dialog);
    SoundCtrl.instance.playViewMusic(this.getWindowConfigById(windowId)?.[5] ?? 0, 1);
    return !!(panel ?? dialog);
  }

  openByActionId(funcId: number, param: unknown = null): void {
    if (!funcId) return;
    if (!FuncOpenModel.instance.getFuncIsOpen(funcId)) {
      SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(funcId), true);
      return;
    }
    const templateId = ActionOpenCfg.instance.getCfgById(funcId)?.templateId ?? 0;
    if (templateId > 0) {
      this.openByTemplateId(funcId, templateId);
      return;
    }
    const target = windowRules.functionToOpen(funcId, param);
    if (!target) return;
    const row = GlobalData.getWindowConfigByFuncId(target);
    const { openByFunction } = windowRules.of(row?.[0] ?? 0);
    if (openByFunction) openByFunction();
    else if (row) this.open(row[0], param);
    else if (BottomTabConfig.instance.getTabInfoByEnterId(target)) BottomTabCtrl.instance.openTabByFunc(target, true);
    else SystemNoticeManager.instance.addNotice(`找不到功能id:${target}对应的面板信息`, true);
  }

  openByTemplateId(funcId: number, templateId: number): void {
    const template = templateId ? DataCfg.getCfgById("activity_common_base", templateId) : null;
    if (!template) return;
    windowRules.bindPanel(template.panelId, funcId);
    this.open(template.panelId);
  }

  closeByActionId(funcId: number): void {
    this.close(GlobalData.getPanelIDByFuncID(funcId));
  }

  /** Functions have ended: their pages go, and the player hears why. */
  closeEnded(funcIds: readonly number[]): void {
    const isOver = (id: number): boolean => funcIds.includes(this.getWindowConfigById(id)?.[5] ?? 0);
    const pages = [...this.entries.keys()].filter((id) => this.isOpened(id) && isOver(id));
    for (const id of pages) {
      if (BottomTabCtrl.instance.isShowing(id)) BottomTabCtrl.instance.closeTab();
      else this.close(id);
    }
    if (pages.length > 0) SystemNoticeManager.instance.addNotice("活动已结束", true);
  }

  closeAllDialog(): void {
    this.closeWhere((id) => this.getWindowConfigById(id)?.[1] === DIALOG);
  }

  /** Ends every window, whatever it holds of the player who leaves. */
  closeAll(): void {
    this.held = null;
    this.closeWhere(() => true);
    this.gc();
  }

  /** Opens a window as the target of a jump from another one. */
  skipOpen(windowId: number): void {
    this.open(windowId);
  }

  /** Keeps dialogs back until they are let out again, each with its last parameter. */
  set holdDialogs(hold: boolean) {
    if (hold) {
      this.held ??= new Map();
      return;
    }
    const held = this.held;
    this.held = null;
    for (const [id, param] of held ?? []) this.openDialog(id, param);
  }

  /** Whether a window is there for this player: an entry that leads to it hides when not. */
  canOpen(windowId: number): boolean {
    const row = this.getWindowConfigById(windowId);
    return !!row && FuncOpenModel.instance.getFuncIsOpen(row[5]);
  }

  isOpened(windowId: number): boolean {
    return this.entries.get(windowId)?.isOpen ?? false;
  }

  getPanelById(windowId: number): BaseView | null {
    return this.panels.get(windowId) ?? null;
  }

  getDialogById(windowId: number): BaseDialog | null {
    return this.dialogs.get(windowId) ?? null;
  }

  getDialogDic(): ReadonlyMap<number, BaseDialog> {
    return this.dialogs;
  }

  getWindowConfigById(windowId: number): WindowRow | null {
    return WindowConfig.instance.getWindowConfigById(windowId);
  }

  getWindowAtlasAry(row: WindowRow): readonly string[] {
    const known = this.atlasLists.get(row[0]);
    if (known) return known;
    const given = typeof row[3] === "string" ? [row[3]] : (row[3] ?? []);
    const list = given.filter((url) => url.includes(".atlas"));
    this.atlasLists.set(row[0], list);
    return list;
  }

  /** Brings the pictures that all windows share, as far as there are any, before the first one opens. */
  loadKeptAtlases(): void {
    loader.load(KEPT_ATLASES.filter(HttpFileSystem.hasVersion));
  }

  /** Keeps a resource for good. */
  addCacheRes(url: string): void {
    if (this.cacheRes.has(url)) return;
    this.cacheRes.add(url);
    Loader.keepCache(this, url);
  }

  /** Ends every closed window at once. */
  gc(): void {
    this.dispose(Number.POSITIVE_INFINITY);
  }

  /** Closes windows that show or still load; no dialog that waits for one of them comes in its place. */
  private closeWhere(isMeant: (id: number) => boolean): void {
    this.waiting = [];
    for (const id of [...this.entries.keys()]) if (isMeant(id)) this.close(id, null, false, false);
  }

  // ---- opening

  private showPanel(row: WindowRow, View: Make<BaseView>, zOrder: number): void {
    const id = row[0];
    const isTab = !!BottomTabConfig.instance.getTabInfoByPanelId(id);
    if (row[4] === 1) {
      for (const [other, panel] of this.panels) {
        if (other === id || !this.isOpened(other) || !panel.closeByOthers) continue;
        if (isTab) panel.closeByOtherPanel();
        else panel.close();
      }
    }
    let panel = this.panels.get(id);
    if (!panel) this.panels.set(id, (panel = create(View)));
    panel.panelId = id;
    panel.setOpenParamInterface(this.params.get(id) ?? null);
    if (!this.isOpened(id)) return;
    if (zOrder > 0) panel.zOrder = zOrder;
    // The bar of tabs and its ground stand in the middle of wider stages.
    if (isTab) panel.centerX = 0;
    if (panel.layer === 4) BottomTabCtrl.instance.checkShowTab2(ActionOpenCfg.instance.getMainFunc(row[5]), row[5]);
    LayerManager.instance.getLayerById(panel.layer)?.addChild(panel);
    if (panel.needOpenOrCloseAnim) TweenUtil.PlayPanelIn(panel);
    SoundCtrl.instance.playViewSound(row[5]);
  }

  private showDialog(row: WindowRow, View: Make<BaseDialog>, zOrder: number): void {
    const id = row[0];
    let dialog = this.dialogs.get(id);
    if (!dialog) this.dialogs.set(id, (dialog = create(View)));
    dialog.dialogId = id;
    dialog.setOpenParamInterface(this.params.get(id) ?? null);
    // Its parameter may have told it that there is nothing to show any more.
    if (!this.isOpened(id)) return;
    if (zOrder > 0) dialog.zOrder = zOrder;
    LayerManager.instance.dialogManager.open(dialog, dialog.isModal, row[4] === 1, false);
    SoundCtrl.instance.playViewSound(row[5]);
  }

  /** Brings the view's code and its atlases; shows the window at once when both are there already. */
  private load(row: WindowRow, opening: number, show: (View: Make<BaseView> | Make<BaseDialog>) => void): void {
    const id = row[0];
    const atlases = this.getWindowAtlasAry(row);
    this.holdAtlases(id, atlases);
    let left = 2;
    const done = (): void => {
      if (--left > 0) return;
      const entry = this.entries.get(id);
      if (!this.enableLoad || !entry?.isOpen || entry.opening !== opening) return;
      LoadingCtrl.instance.hideLoading(id);
      // The player has gone on to another tab meanwhile.
      if (BottomTabCtrl.instance.mustBring(id)) {
        this.close(id);
        return;
      }
      const View = this.classes.get(id);
      if (View && attempt(id, () => show(View))) return;
      // The page before it still stands there and needs its bar.
      if (BottomTabCtrl.instance.isShowing(id)) BottomTabCtrl.instance.closeTab();
      else this.close(id);
      SystemNoticeManager.instance.addNotice("界面加载失败，请重试", true);
    };
    if (atlases.length > 0) loader.load(atlases, done);
    else done();
    if (this.classes.has(id)) done();
    else void this.loadClass(row).then(done);
  }

  private async loadClass(row: WindowRow): Promise<void> {
    try {
      const [View] = Object.values(await row[2]());
      if (View) this.classes.set(row[0], View);
    } catch (error) {
      console.error("window:", row[0], "its code can't be loaded", error);
    }
  }

  private keepParam(windowId: number, param: unknown): void {
    if (param !== null && param !== undefined) this.params.set(windowId, param);
  }

  /** Marks a window open, which also takes back its pending end. Answers the number of this opening. */
  private openEntry(windowId: number): number {
    let entry = this.entries.get(windowId);
    if (!entry) {
      entry = { id: windowId, isOpen: true, timeout: 0, pointer: -1, opening: 0, holdsAtlases: false };
      this.entries.set(windowId, entry);
    }
    entry.isOpen = true;
    entry.opening++;
    return entry.opening;
  }

  // ---- dialogs that wait for each other

  /** Lets higher dialogs go first; lower ones that show now make room and come back later. */
  private mustWait(dialogId: number, param: unknown): boolean {
    const { ranked } = windowRules;
    const rank = ranked.indexOf(dialogId);
    if (rank < 0) return false;
    if (this.comesLater(dialogId)) {
      this.waiting.push({ id: dialogId, param });
      return true;
    }
    for (const [otherRank, other] of ranked.entries()) {
      const isWaiting = this.waiting.some(({ id }) => id === dialogId);
      if (other === dialogId || isWaiting || !this.isOpened(other)) continue;
      if (otherRank < rank) {
        this.waiting.push({ id: dialogId, param });
        return true;
      }
      // What passes by itself isn't broken off.
      if (this.getWindowConfigById(other)?.[1] !== DIALOG) continue;
      this.waiting.push({ id: other, param: this.params.get(other) ?? null });
      this.close(other, null, false, false);
    }
    return false;
  }

  /** What the dialog was opened for before is still loading, and would never be seen. */
  private comesLater(id: number): boolean {
    const isLoading = this.isOpened(id) && !this.dialogs.get(id)?.displayedInStage;
    return isLoading && windowRules.of(id).isSeenEachTime === true;
  }

  private openWaiting(closedId: number): void {
    const { ranked } = windowRules;
    if (!ranked.includes(closedId) || ranked.some((id) => this.isOpened(id))) return;
    const next = ranked.map((id) => this.waiting.find((dialog) => dialog.id === id)).find(Boolean);
    if (!next) return;
    const open = (): void => this.openDialog(next.id, next.param);
    // The same view is still on its way out.
    if (next.id === closedId) timer.callLater(this, open);
    else if (windowRules.of(next.id).isToldBy !== closedId) open();
    this.waiting = this.waiting.filter((dialog) => dialog !== next);
  }

  // ---- the end of closed windows

  private closeEntry(windowId: number): void {
    const entry = this.entries.get(windowId);
    if (!entry) return;
    entry.timeout = Date.now() + (DeviceInfoManager.onIOS() ? 2000 : 5000);
    const queued = this.closeQueue.array[entry.pointer] === entry;
    entry.isOpen = false;
    if (queued) this.closeQueue.updateElement(entry);
    else this.closeQueue.push(entry);
  }

  private disposeClosed(): void {
    this.dispose(Date.now());
  }

  private dispose(until: number): void {
    for (let entry = this.closeQueue.top; entry && entry.timeout <= until; entry = this.closeQueue.top) {
      this.closeQueue.pop();
      if (entry.isOpen) continue;
      const view = this.panels.get(entry.id) ?? this.dialogs.get(entry.id);
      this.panels.delete(entry.id);
      this.dialogs.delete(entry.id);
      try {
        view?.destroy();
      } catch (error) {
        GlobalData.recordError(`end of window ${entry.id}`, error);
      }
      this.releaseAtlases(entry);
    }
  }

  private holdAtlases(windowId: number, atlases: readonly string[]): void {
    const entry = this.entries.get(windowId);
    if (!entry || entry.holdsAtlases) return;
    entry.holdsAtlases = true;
    for (const url of atlases) Loader.keepCache(this, url);
  }

  private releaseAtlases(entry: OpenEntry): void {
    if (!entry.holdsAtlases) return;
    entry.holdsAtlases = false;
    for (const url of this.atlasLists.get(entry.id) ?? []) Loader.clearCache(this, url);
  }
}

/** What a view does wrong is no fault of those who open and close it. */
function attempt(windowId: number, run: () => void): boolean {
  try {
    run();
    return true;
  } catch (error) {
    GlobalData.recordError(`window ${windowId}`, error);
    return false;
  }
}

/** Closes a view; one that fails at it goes all the same. */
function leave(view: BaseView | BaseDialog): void {
  if (!attempt("dialogId" in view ? view.dialogId : view.panelId, () => view.close())) view.removeSelf();
}

/** A window that isn't there is no fault of those who ask for it; see `canOpen`. */
const reportUnknown = (id: number): void => GlobalData.recordError(`window ${id}`, new Error(`不存在的面板：${id}`));

const create = <T extends BaseView | BaseDialog>(View: Make<T>): T => (View as Make<T> & { create(): T }).create();
