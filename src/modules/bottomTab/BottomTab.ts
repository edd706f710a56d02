/*
 * Draws the bottom tab bar and opens the window of the tab chosen. Setting tabInfo builds a button
 * for each tab the player may see; a tap then runs canSelectHandler, which picks panelId, and the
 * selectedIndex setter, which repaints the buttons, raises "change" and opens that panel. Code
 * that selects a tab itself must therefore set panelId, and panelParam if needed, before
 * selectedIndex. Red dots and guide targets are registered while the bar is on stage and retired
 * when it leaves or its buttons are rebuilt.
 */
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { Text } from "../../engine/text/Text";
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { Panel } from "../../engine/ui/Panel";
import { SVIP } from "../common/vip";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { windowRules } from "../core/windowRules";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { GuideModel } from "../guide/GuideModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import { vipNewFacts } from "../vip_new/facts";
import { BottomTabConfig } from "./BottomTabConfig";
import { BottomTabModel } from "./BottomTabModel";
import { MoreTabs } from "./MoreTabs";
import type { TabRow } from "./tabRows";

export const BAR_WIDTH = 980;
export const BAR_HEIGHT = 136;
export const GROUND_WIDTH = 960;
export const GROUND_GRID = "432,300,400,100";
export const GROUND_Y = 13;
const FOOT = "bottom_tab/floor_common_daohanglandi.png";
const STRIP_X = 150;
/**
 * With tabs 114 wide, the strip has room for five and a sliver of the sixth.
 */
const STRIP_WIDTH = 580;
const STEP = 114;
/**
 * Where the selected tab should start within the strip: place 4 scrolls to 4 * 114 - 275 = 181.
 */
const SELECTED_AT = 275;
const GLIDE_MS = 200;
const MORE_Y = 30;
const ICONS = "resources/icon/tab/";
const NEW_SERVER_DAYS = 4;
const WELFARE = 40;
const SVIP_FUNCTION = 47;
const SVIP_FROM = 10;

const BACKGROUNDS: Readonly<Record<number, string>> = {
  1: "bottom_tab/floor_common_daohanglan01.png",
  2: "bottom_tab/floor_common_daohanglan02.png",
};

/** One tab: its icon with frame, label, red dot and, while it is locked, a lock. */
class TabButton extends Component {
  readonly frame = new Image();
  readonly icon = new Image();
  readonly label = new Text();
  readonly dot = new Image();

  constructor(
    /** Which tab of the row the button stands for. */
    readonly tab: number,
    text: string,
    /** The functions that it is the entry to. */
    readonly funcIds: readonly number[],
  ) {
    super();
    this.size(STEP, BAR_HEIGHT - 12);
    this.frame.skin = "bottom_tab/frame_common_dhlxuanzhong.png";
    this.frame.sizeGrid = "30,30,30,30";
    this.frame.pos(4, 12);
    this.frame.size(STEP - 8, BAR_HEIGHT - 32);
    this.frame.alpha = 0;
    this.icon.pos((STEP - 72) / 2, 12);
    this.icon.size(72, 72);
    this.label.text = text;
    this.label.fontSize = 22;
    this.label.bold = true;
    this.label.stroke = 2;
    this.label.strokeColor = "#0a1416";
    this.label.align = "center";
    this.label.pos(0, 86);
    this.label.width = STEP;
    this.dot.skin = "common/icon_common_hongdian.png";
    this.dot.size(28, 28);
    this.dot.pos(STEP - 34, 8);
    this.dot.visible = false;
    this.addChildren(this.frame, this.icon, this.label, this.dot);
  }
}

const functionOf = (panelId: number): number => WindowConfig.instance.getFuncIDByPanelId(panelId);
const isOpen = (panelId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(functionOf(panelId));
/**
 * A closed function can still ask to be shown, so its tab appears although it can't be entered
 * yet.
 */
const isShown = (panelId: number): boolean =>
  isOpen(panelId) || FuncOpenModel.instance.getFuncNeedShow(functionOf(panelId));

/** The tabs of the row that are there for the player. */
export const shownTabs = (row: TabRow): number[] =>
  row[0].map((_, tab) => tab).filter((tab) => row[0][tab]?.some(isShown));

/** The bar of tabs at the bottom of the screen. Raises "change" after every selection. */
export class BottomTab extends Component {
  private static made = false;

  /**
   * The panel that the next selection opens. canSelectHandler overwrites it, even when the tap is
   * refused later.
   */
  panelId = 0;
  /**
   * Used for one opening and then cleared.
   */
  panelParam: unknown = null;
  private readonly background = new Image();
  private readonly foot = new Image();
  private readonly strip = new Panel();
  private readonly more = [new MoreTabs(-1), new MoreTabs(1)] as const;
  /**
   * Indexed by place in the bar, not by tab of the row. If tabs 0 and 2 are shown, place 1 holds
   * tab 2, so go through button.tab before reading the row.
   */
  private buttons: TabButton[] = [];
  private row: TabRow | null = null;
  /**
   * A place in buttons; -1 means that nothing is selected.
   */
  private _selectedIndex = -1;
  private _currentTheme = 0;

  constructor() {
    super();
    if (BottomTab.made) throw new Error("重复构造");
    BottomTab.made = true;
    this.size(BAR_WIDTH, BAR_HEIGHT);
    // As wide as the ground of the panels.
    this.background.pos((BAR_WIDTH - GROUND_WIDTH) / 2, GROUND_Y);
    this.background.size(GROUND_WIDTH, BAR_HEIGHT - 12);
    this.strip.hScrollBarSkin = "";
    this.strip.pos(STRIP_X, 0);
    this.strip.size(STRIP_WIDTH, BAR_HEIGHT);
    this.mouseEnabled = true;
    this.foot.pos(this.background.x, BAR_HEIGHT - 1);
    this.strip.hScrollBar.on("change", this, this.tellMore);
    const [before, after] = this.more;
    before.pos(STRIP_X - before.width, MORE_Y);
    // The button that leads back stands close by.
    after.pos(STRIP_X + STRIP_WIDTH - after.width + 4, MORE_Y);
    for (const side of this.more) side.on("click", this, this.showMore, [side.direction]);
    this.addChildren(this.background, this.foot, this.strip, ...this.more);
    this.on("display", this, this.shown);
    this.on("undisplay", this, this.hidden);
    // No row is set yet, so this takes theme 1, which differs from the initial 0 and gives the
    // background its first picture.
    this.updateTheme();
  }

  /** The picture behind the tabs. */
  get ground(): string {
    return this.background.skin;
  }

  get tabInfo(): TabRow | null {
    return this.row;
  }

  set tabInfo(value: TabRow | null) {
    // Compares by identity: a row changed in place is not rebuilt.
    if (this.row === value) return;
    this.row = value;
    // Old places mean nothing in the new row, so the selection is dropped before building.
    this._selectedIndex = -1;
    this.build();
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(value: number) {
    if (this.panelId === SVIP && isSvipOutOfReach()) {
      SystemNoticeManager.instance.addNotice("VIP10开启SVIP功能", true);
      return;
    }
    // Must be read before the index changes, or the old button could no longer be found and would
    // stay highlighted.
    const before = this.buttons[this._selectedIndex];
    this._selectedIndex = value;
    this.selectedHandler(before ?? null);
  }

  /** On tall screens the bar's ground goes on below it, down to the edge. */
  reachDown(height: number): void {
    this.foot.visible = height > 0;
    if (height <= 0) return;
    this.foot.skin = FOOT;
    // The foot starts one pixel above the bar's lower edge, so it needs one more to reach the
    // bottom; the overlap prevents a seam.
    this.foot.size(GROUND_WIDTH, height + 1);
  }

  /** Whether a tapped tab can be shown; picks the panel of it that the player wants to see most. */
  canSelectHandler(index: number): boolean {
    // An unknown place becomes tab -1, which has no panels, and the answer is false.
    const tab = this.buttons[index]?.tab ?? -1;
    const panels = this.row?.[0][tab] ?? [];
    if (panels.length === 0) return false;
    // A panel that the caller has already picked within this tab is kept, without asking whether
    // it is open.
    if (panels.includes(this.panelId)) return true;
    const open = panels.filter(isOpen);
    // The first open panel with a lit red dot wins, otherwise the first open one. With 902011 and
    // 902012 open and just the second lit, 902012 is chosen.
    const lit = open.find((id) => BottomTabConfig.instance.getRpsByPanelId(id).some(isLit));
    const chosen = lit ?? open[0];
    if (chosen !== undefined) {
      this.panelId = chosen;
      return true;
    }
    const enterFunc = this.row?.[4] ?? 0;
    if (enterFunc > 0) {
      const closed = panels.map(functionOf).find((id) => id > 0);
      // The function of a closed panel explains best why the tab is shut; without one, the entry
      // function's group is asked, where tab 0 is at index 1.
      const funcId = closed ?? ActionOpenCfg.instance.getCfgById(enterFunc)?.group[tab + 1] ?? 0;
      const tip = FuncOpenModel.instance.getFuncOpenTipById(funcId);
      SystemNoticeManager.instance.addNotice(tip || "已结束", true);
    }
    return false;
  }

  selectedHandler(before: TabButton | null = null): void {
    const button = this.buttons[this._selectedIndex];
    // Selecting the same tab again must not dim it.
    if (before && before !== button) this.showState(before, false);
    if (!button) return;
    this.showState(button, true);
    this.event("change");
    // Read after the event, so a change that a listener makes to either still counts.
    const { panelId, panelParam } = this;
    // It was given for this panel; those of the other tabs know nothing of it.
    this.panelParam = null;
    // A window already open is left alone unless there is a parameter to hand over.
    if (this.row && panelId > 0 && (panelParam !== null || !WindowManager.instance.isOpened(panelId))) {
      WindowManager.instance.open(panelId, panelParam);
    }
    this.strip.scrollTo(this._selectedIndex * STEP - SELECTED_AT);
  }

  /** Functions have opened or closed: other tabs may show. */
  onFuncUpdate(): void {
    // Places shift when tabs come or go, so the selection is remembered by the first panel of its
    // tab and looked up again after the rebuild.
    const kept = this.row?.[0][this.buttons[this._selectedIndex]?.tab ?? -1]?.[0];
    this.build();
    const index = this.buttons.findIndex(({ tab }) => kept !== undefined && this.row?.[0][tab]?.includes(kept));
    // Set directly, not through the setter, so that no "change" is raised and no window opens. It
    // becomes -1 if the tab is gone.
    this._selectedIndex = index;
    const button = this.buttons[index];
    if (button) this.showState(button, true);
    this.strip.scrollTo(index * STEP - SELECTED_AT);
  }

  updateFuncIcon(image: Image, iconName: string, panelId: number, suffix: string): void {
    const skinId = ActivityOpenModel.instance.getSkinIdByFuncId(functionOf(panelId));
    // With "btn_gucheng", skin 3 and "1.png" the name ends in btn_gucheng_3_1.png; without a skin
    // it is btn_gucheng1.png.
    image.skin = `${ICONS}${iconName}${skinId > 0 ? `_${skinId}_` : ""}${suffix}`;
  }

  /** Marks the welfare tab of a new server. */
  showSpecialSubImage(image: Image, panelId: number): void {
    // showState comes here on each repaint; without this the corner pictures would pile up.
    image.destroyChildren();
    if (functionOf(panelId) !== WELFARE || PlayerModel.instance.openDay >= NEW_SERVER_DAYS) return;
    const corner = new Image();
    corner.skin = "left_top/icon_zjm_fuli2.png";
    corner.pos(10, 15);
    image.addChild(corner);
  }

  updateTheme(): void {
    const theme = this.row?.[5] ?? 1;
    if (theme !== this._currentTheme) {
      this._currentTheme = theme;
      this.background.skin = BACKGROUNDS[theme] ?? "";
    }
    // Sent even if the theme is the same as before, so listeners must cope with repeats.
    GlobalData.dispatcher.event("UI_THEME_CHANGE", theme);
  }

  private build(): void {
    for (const button of this.buttons) {
      // Has to come before destroy, while the dot and the button can still be taken out of the
      // registries.
      retire(button);
      button.destroy();
    }
    this.buttons = [];
    const row = this.row;
    if (!row) return;
    for (const [place, tab] of shownTabs(row).entries()) {
      // The row's own entry function is left out, so no single tab is registered as its guide
      // target.
      const funcIds = (row[0][tab] ?? []).map(functionOf).filter((funcId) => funcId !== row[4]);
      const button = new TabButton(tab, row[1][tab] ?? "", funcIds);
      button.x = place * STEP;
      button.on("click", this, this.tapped, [place]);
      this.buttons.push(button);
      this.strip.addChild(button);
      this.showState(button, false);
    }
    // Off stage nothing is registered; shown does it when the bar appears.
    if (this.displayedInStage) this.register();
  }

  private tapped(index: number): void {
    // canSelectHandler may change panelId, so the old one is kept in case the window refuses.
    const before = this.panelId;
    if (!this.canSelectHandler(index)) return;
    // A window that refuses has told the player why; the tab stays as it is.
    if (windowRules.windowToOpen(this.panelId)) this.selectedIndex = index;
    else this.panelId = before;
  }

  private showState(button: TabButton, selected: boolean): void {
    // The tab's first panel decides icon, corner and lock, even when another panel of the tab is
    // the one opened.
    const [panelId = 0] = this.row?.[0][button.tab] ?? [];
    button.frame.alpha = selected ? 1 : 0;
    button.label.color = selected ? "#ffd592" : "#ffffff";
    this.updateFuncIcon(button.icon, this.row?.[3][button.tab] ?? "", panelId, selected ? "1.png" : "0.png");
    this.showSpecialSubImage(button.icon, panelId);
    BottomTabModel.instance.checkShowFuncLockIcon(functionOf(panelId), button);
  }

  private shown(): void {
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.onFuncUpdate);
    this.register();
  }

  private hidden(): void {
    GlobalData.dispatcher.off("FUNC_OPEN_UPDATE", this, this.onFuncUpdate);
    // The buttons themselves stay, and shown registers them again.
    for (const button of this.buttons) retire(button);
    for (const side of this.more) side.retire();
  }

  private showMore(direction: number): void {
    const { scroller } = this.strip.hScrollBar;
    // Moves by a whole strip, left for -1 and right for 1.
    scroller.glideTo(scroller.value + direction * STRIP_WIDTH, GLIDE_MS);
  }

  /** A tab that is half covered can't be read. */
  private tellMore(): void {
    if (!this.displayedInStage) return;
    // Half a tab of tolerance on both sides. At scroll 0 this is -57 and the right limit 523: the
    // tab at 456 counts as seen, the one at 570 as hidden. At scroll 114 the first tab counts as
    // hidden on the left.
    const from = this.strip.hScrollBar.value - STEP / 2;
    const [before, after] = this.more;
    before.tell(this.buttons.filter(({ x }) => x < from).map((button) => this.redPointsOf(button)));
    after.tell(this.buttons.filter(({ x }) => x > from + STRIP_WIDTH).map((button) => this.redPointsOf(button)));
  }

  private redPointsOf({ tab }: TabButton): readonly RedPoint[] {
    return (this.row?.[0][tab] ?? []).flatMap((id) => BottomTabConfig.instance.getRpsByPanelId(id));
  }

  /** Red dots and guide targets live while the bar shows. */
  private register(): void {
    for (const button of this.buttons) {
      RedPointCtrl.instance.registeRedPoint(button.dot, this.redPointsOf(button));
      for (const funcId of button.funcIds) GuideModel.instance.registeFuncIcon(funcId, button);
    }
    // The tabs have changed or just appeared, so the side buttons need fresh red points even
    // without a scroll.
    this.tellMore();
  }
}

function retire(button: TabButton): void {
  RedPointCtrl.instance.retireRedPoint(button.dot);
  // Goes through the same funcIds that register used, so each registration is matched by its
  // removal.
  for (const funcId of button.funcIds) GuideModel.instance.unRegisteFuncIcon(funcId, button);
}

/** SVIP comes with a payment or with the tenth level of the free VIP. */
const isSvipOutOfReach = (): boolean =>
  FuncOpenModel.instance.getFuncIsOpen(SVIP_FUNCTION) && vipNewFacts.vipLevel() < SVIP_FROM && vipFacts.vipLevel() < 1;

const isLit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);
