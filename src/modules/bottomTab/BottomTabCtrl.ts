import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { timer } from "../../engine/time/Timer";
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { ActionOpenCfg, MAIN_OF_TEMPLATES } from "../config/ActionOpenCfg";
import { DIALOG, WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LayerManager } from "../layer/LayerManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BAR_HEIGHT, BAR_WIDTH, BottomTab, GROUND_GRID, GROUND_WIDTH, shownTabs } from "./BottomTab";
import { BottomTabConfig } from "./BottomTabConfig";
import { SideGround } from "./SideGround";
import { Tab2Style1 } from "./Tab2Style1";
import type { TabRow } from "./tabRows";

/** Taps on "back" closer together than this are one, together with the tap that has brought the button there. */
const BACK_MS = 300;

interface Theme {
  readonly back: string;
  readonly ground: string;
}

const THEMES: Readonly<Record<number, Theme>> = {
  1: { back: "bottom_tab/btn_common_fanhui.png", ground: "common/bg_common_beijing.png" },
  2: { back: "bottom_tab/btn_common_fanhui01.png", ground: "common/bg_common_beijing01.png" },
};

/** What decides which panels come back in the field; set by the main screen. */
export interface FieldState {
  /** The player has chosen a function to open next. */
  hasPendingFunction(): boolean;
  /** The current task hides panels that stand on the stack. */
  hidesPanels(enterFuncIds: readonly number[]): boolean;
}

/** The bar of tabs below the panels, and the way back through those that the player has visited. */
export class BottomTabCtrl {
  private static _instance: BottomTabCtrl | null = null;

  static get instance(): BottomTabCtrl {
    BottomTabCtrl._instance ??= new BottomTabCtrl();
    return BottomTabCtrl._instance;
  }

  field: FieldState = { hasPendingFunction: () => false, hidesPanels: () => false };
  private _panelsStack: number[] = [];
  private _panelsStackInScene: number[] = [];
  private readonly _dialogsStack: number[] = [];
  private _isHook = false;
  private _panelId = 0;
  private _currentTheme = 0;
  private _lastClickTime = Number.NEGATIVE_INFINITY;
  private bar: BottomTab | null = null;
  private _tab2: Tab2Style1 | null = null;
  private readonly _grayBg = new Component();
  private readonly sides = new SideGround();
  private readonly _panelBg = new Image();
  private readonly _backBtn = new Image();

  private constructor() {
    this._grayBg.mouseEnabled = true;
    this._panelBg.sizeGrid = GROUND_GRID;
    this._panelBg.width = GROUND_WIDTH;
    this._panelBg.centerX = 0;
    this._panelBg.top = 0;
    this._panelBg.bottom = -30;
    this._backBtn.size(96, 96);
    this._backBtn.centerX = 295;
    this._backBtn.centerY = 10;
  }

  get tab(): BottomTab {
    if (!this.bar) {
      this.bar = new BottomTab();
      this.bar.on("change", this, this.tabChosen);
    }
    return this.bar;
  }

  get panelsStack(): number[] {
    return this._panelsStack;
  }

  /** Whether the bar stands below this panel now. */
  isShowing(panelId: number): boolean {
    return this._panelId === panelId && (this.bar?.displayedInStage ?? false);
  }

  /** Whether the bar has a tab for the panel and stands for another one now. */
  mustBring(panelId: number): boolean {
    const row = BottomTabConfig.instance.getTabInfoByPanelId(panelId);
    return !!row && this.tab.panelId !== panelId && placeOf(panelId, row) >= 0;
  }

  openTabByFunc(funcId: number, checkRed = false): void {
    const open = FuncOpenModel.instance;
    if (!open.getFuncIsOpen(funcId)) {
      SystemNoticeManager.instance.addNotice(tipOf(funcId), true);
      return;
    }
    const row = ActionOpenCfg.instance.getCfgById(funcId);
    if (!row) return;
    const subs = row.group.slice(1).filter((id) => open.getFuncIsOpen(id));
    const [key = 0] = row.group;
    if (row.isSub === 1) {
      this.openFound(GlobalData.getPanelIDByFuncID(subs[0] ?? 0), key);
      return;
    }
    if (row.group.length === 0) {
      console.error("致命错误，功能ID", funcId, "是主功能,但是它并没有子功能(action_open)表");
      return;
    }
    if (row.clientType === MAIN_OF_TEMPLATES) {
      this.openTabByTemplate(funcId);
      return;
    }
    const tabRow =
      this.rowOfFunction(key) ??
      this.rowOfFunction(ActionOpenCfg.instance.getCfgById(key)?.group[0] ?? 0) ??
      BottomTabConfig.instance.getTabInfoByEnterId(funcId);
    if (tabRow) this.openFound(subs.length > 0 ? this.findPanel(tabRow, subs, checkRed) : 0, key);
  }

  /** Opens an activity made of templates where there is news, else with its first page. */
  openTabByTemplate(mainFuncId: number): void {
    const subs = (ActionOpenCfg.instance.getSubFuncs(mainFuncId) ?? []).filter(canOpen);
    const templates = subs.flatMap((id) => ActionOpenCfg.instance.templateOf(id) ?? []);
    const lit = templates.find(({ rp }) => RedPointCtrl.instance.getRPProperty(rp));
    this.openFound((lit ?? templates[0])?.panelId ?? 0, subs[0] ?? mainFuncId);
  }

  /** Without a panel the player is told what opens the function. */
  private openFound(panelId: number, funcId: number): void {
    if (panelId > 0) this.openTabByPanel(panelId);
    else SystemNoticeManager.instance.addNotice(tipOf(funcId), true);
  }

  /** A panel without a tab row opens without the bar. */
  openTabByPanel(panelId: number, param: unknown = null): void {
    const row = BottomTabConfig.instance.getTabInfoByPanelId(panelId);
    const funcId = WindowConfig.instance.getFuncIDByPanelId(panelId);
    // The bar would stand there for a panel that doesn't come.
    if (row && !canOpen(funcId)) SystemNoticeManager.instance.addNotice(tipOf(funcId), true);
    else if (row) this.openTabByTabInfo(panelId, row, param);
    else if (panelId > 0) WindowManager.instance.open(panelId, param);
  }

  openTabByTabInfo(panelId: number, tabInfo: TabRow, param: unknown = null): void {
    const index = placeOf(panelId, tabInfo);
    if (index < 0) return;
    const { tab } = this;
    tab.panelId = panelId;
    tab.tabInfo = tabInfo;
    this._panelId = panelId;
    if (WindowManager.instance.getPanelById(panelId)?.displayedInStage) this.addTabToStage();
    else GlobalData.dispatcher.on("PANEL_OPEN", this, this.panelOpened);
    GlobalData.dispatcher.on("PANEL_CLOSE", this, this.panelClosed);
    GlobalData.dispatcher.on("RESIZE_UI", this, this.resizeHandler);
    GlobalData.dispatcher.on("ViewTopCloseButtonClick", this, this.back);
    this._backBtn.on("click", this, this.back);
    this.resizeHandler();
    tab.panelParam = param;
    tab.selectedIndex = index;
    this.updateTheme();
  }

  /** The way back leads from the panel whose tab was chosen last, by the player or by the game. */
  private tabChosen(): void {
    const { panelId, tabInfo } = this.tab;
    this._panelId = panelId;
    if (tabInfo) this.remember(panelId, tabInfo);
  }

  /** Leaves the current panel: the one before it comes back, or the bar goes. */
  closeTab(closedByOthers = false): void {
    const stack = this.stack;
    const left = this._panelId;
    // While the panel of a tab still loads, that of the tab before it stands there.
    const pages = this.tab.tabInfo?.[0].flat() ?? [left];
    this.tab.panelId = 0;
    this.tab.tabInfo = null;
    this._panelId = 0;
    // What the player leaves in a copy may have come with him from the field.
    if (!closedByOthers) for (const panels of [this._panelsStack, this._panelsStackInScene]) without(panels, left);
    if (closedByOthers || stack.length === 0) this.removeFromStage();
    GlobalData.dispatcher.event("PANEL_FULL_CLOSED");
    if (!closedByOthers && !this.reopenLast(stack)) for (const id of pages) WindowManager.instance.close(id);
    GlobalData.dispatcher.event("UI_THEME_CHANGE", 1);
  }

  /** Panels whose functions have closed meanwhile are passed over. */
  private reopenLast(stack: number[]): boolean {
    for (let top = stack.at(-1); top !== undefined; top = stack.at(-1)) {
      this.openTabByPanel(top);
      if (WindowManager.instance.isOpened(top)) return true;
      stack.pop();
    }
    this.removeFromStage();
    return false;
  }

  closeAllPnls(): void {
    const panels = [...this._panelsStack, ...this._panelsStackInScene];
    this._panelsStack = [];
    this._panelsStackInScene = [];
    this.closeTab(true);
    for (const panelId of panels) WindowManager.instance.close(panelId);
  }

  /** Closes pages that the player has no right to any more; none of them comes back. */
  closeForGood(panelIds: readonly number[]): void {
    for (const id of panelIds) {
      WindowManager.instance.close(id);
      for (const panels of [this._panelsStack, this._panelsStackInScene]) without(panels, id);
    }
  }

  /** The player leaves the game: nothing of his comes back for the next one. */
  forget(): void {
    this.closeAllPnls();
    this._dialogsStack.length = 0;
    this._isHook = false;
  }

  /** The player has entered a map. A copy must be seen: what covered it goes, and comes back in the field. */
  enterScene(isField: boolean): void {
    this._isHook = isField;
    if (!isField) {
      // A page stays until the next one has loaded.
      const pages = [...(this.tab.tabInfo?.[0].flat() ?? []), ...this._panelsStack, ...this._panelsStackInScene];
      for (const id of new Set([this._panelId, ...pages])) WindowManager.instance.close(id);
      return;
    }
    this._panelsStack.push(...this._panelsStackInScene);
    this.clearPnlIfTaskNotShow();
    const top = this._panelsStack.at(-1);
    if (top !== undefined) {
      this._panelsStackInScene = [];
      if (!this.field.hasPendingFunction()) this.openTabByPanel(top);
    }
    if (this._dialogsStack.length > 0 && !this.field.hasPendingFunction()) {
      WindowManager.instance.open(this._dialogsStack.pop() ?? 0);
    }
  }

  /** Has the window of a function open again in the field. */
  addPanelByFunc(funcId: number): void {
    if (!funcId) return;
    const row = GlobalData.getWindowConfigByFuncId(funcId);
    if (!row) SystemNoticeManager.instance.addNotice(`找不到功能id:${funcId}对应的面板信息`, true);
    else if (row[1] === DIALOG) this._dialogsStack.push(row[0]);
    else this._panelsStack.push(row[0]);
  }

  /** Shows the bar of sub-functions for a function of the third level. */
  checkShowTab2(mainFuncId: number, subFuncId: number): void {
    const isThird = mainFuncId !== subFuncId && ActionOpenCfg.instance.getParentFuncID(mainFuncId) > 0;
    if (!isThird) {
      this._tab2?.removeSelf();
      return;
    }
    this._tab2 ??= new Tab2Style1();
    this._tab2.funcid = mainFuncId;
    this._tab2.subFuncID = subFuncId;
    LayerManager.instance.addToUpUILayer(this._tab2);
    this.resizeHandler();
  }

  updateTheme(): void {
    this.tab.updateTheme();
    const theme = this.tab.tabInfo?.[5] ?? 1;
    if (theme === this._currentTheme) return;
    this._currentTheme = theme;
    this._backBtn.skin = THEMES[theme]?.back ?? "";
    this._panelBg.skin = THEMES[theme]?.ground ?? "";
    this.sides.theme(this._panelBg.skin, this.tab.ground);
  }

  resizeHandler(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    const safe = DeviceInfoManager.getTopSafeValueHalf();
    this._grayBg.size(viewWidth, viewHeight);
    this._grayBg.graphics.clear();
    this._grayBg.graphics.drawRect(0, 0, viewWidth, viewHeight, "rgba(0,0,0,0.8)");
    this.tab.pos((viewWidth - BAR_WIDTH) / 2, viewHeight / 2 + 640 - BAR_HEIGHT + safe);
    this.sides.fit(viewWidth, viewHeight, this.tab.y);
    this.tab.reachDown(viewHeight - this.tab.y - BAR_HEIGHT);
    this._tab2?.pos((viewWidth - 720) / 2, viewHeight / 2 + 640 - this._tab2.bottomY + safe);
  }

  addTabToStage(): void {
    const layers = LayerManager.instance;
    if (!this.tab.displayedInStage) this._lastClickTime = timer.now;
    layers.addToMidUILayer(this._grayBg);
    layers.addToMidUILayer(this.sides);
    layers.addToMidUILayer(this._panelBg);
    layers.addToUpUILayer(this.tab);
    this.tab.addChild(this._backBtn);
    if (this._tab2?.parent) layers.addToUpUILayer(this._tab2);
    GlobalData.dispatcher.event("PANEL_FULL_OPENED");
  }

  clearPnlIfTaskNotShow(): void {
    const enterFuncs = this._panelsStack.map((id) => BottomTabConfig.instance.getTabInfoByPanelId(id)?.[4] ?? 0);
    if (enterFuncs.length > 0 && this.field.hidesPanels(enterFuncs)) this.closeAllPnls();
  }

  private get stack(): number[] {
    return this._isHook ? this._panelsStack : this._panelsStackInScene;
  }

  /** One entry for each row that was visited: its latest panel. */
  private remember(panelId: number, row: TabRow): void {
    const { stack } = this;
    const top = stack.at(-1);
    if (top !== undefined && BottomTabConfig.instance.getTabInfoByPanelId(top) === row) stack.pop();
    without(stack, panelId);
    stack.push(panelId);
  }

  private rowOfFunction(funcId: number): TabRow | null {
    return BottomTabConfig.instance.getTabInfoByPanelId(GlobalData.getPanelIDByFuncID(funcId));
  }

  /** The first page with news, if they count; else that of the first open function, else the first of all. */
  private findPanel(row: TabRow, subs: readonly number[], checkRed: boolean): number {
    const panels = row[0].flat().filter((id) => canOpen(WindowConfig.instance.getFuncIDByPanelId(id)));
    const lit = checkRed ? panels.find((id) => this.isLit(id)) : undefined;
    const wanted = subs.map((id) => GlobalData.getPanelIDByFuncID(id)).find((id) => panels.includes(id));
    return lit ?? wanted ?? panels[0] ?? 0;
  }

  private isLit(panelId: number): boolean {
    const tied = RedPointCtrl.instance.getPropertysByFuncID(WindowConfig.instance.getFuncIDByPanelId(panelId));
    const names = tied.length > 0 ? tied : BottomTabConfig.instance.getRpsByPanelId(panelId);
    return names.some((name) => RedPointCtrl.instance.getRPProperty(name));
  }

  private panelOpened(panelId: number): void {
    if (panelId === this._panelId) this.addTabToStage();
  }

  /** The bar goes with the panel that it shows; both come back when the player returns to the field. */
  private panelClosed(panelId: number): void {
    if (panelId === this._panelId) this.closeTab(true);
  }

  private back(): void {
    const isOne = timer.now - this._lastClickTime < BACK_MS;
    this._lastClickTime = timer.now;
    if (!isOne) this.closeTab();
  }

  private removeFromStage(): void {
    this._tab2?.removeSelf();
    for (const node of [this._grayBg, this.sides, this._panelBg, this.tab, this._backBtn]) node.removeSelf();
    GlobalData.dispatcher.off("PANEL_OPEN", this, this.panelOpened);
    GlobalData.dispatcher.off("PANEL_CLOSE", this, this.panelClosed);
    GlobalData.dispatcher.off("RESIZE_UI", this, this.resizeHandler);
    GlobalData.dispatcher.off("ViewTopCloseButtonClick", this, this.back);
    this._backBtn.off("click", this, this.back);
  }
}

const canOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
const tipOf = (funcId: number): string => FuncOpenModel.instance.getFuncOpenTipById(funcId);

/** Which of the tabs that show holds the panel; -1 for none. */
const placeOf = (panelId: number, row: TabRow): number =>
  shownTabs(row).findIndex((place) => row[0][place]?.includes(panelId));

function without(stack: number[], panelId: number): void {
  const place = stack.indexOf(panelId);
  if (place >= 0) stack.splice(place, 1);
}
