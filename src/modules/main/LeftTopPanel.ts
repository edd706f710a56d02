/*
 * Lays out the entries of events and offers in a grid and a column, and folds or unfolds them as
 * scene and player demand. Scene changes, fold clicks and the listed events all lead to layOut,
 * which splits the entries into shown and hidden, moves their buttons and refreshes fold buttons,
 * red points and host buttons. What neighbours need, the show-all state and the number of rows, is
 * copied to leftTopState and announced by an event.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Sprite } from "../../engine/display/Sprite";
import { Easing, Tween } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import { SceneModel } from "../../game/scene/SceneModel";
import { activityAllFacts } from "../activity_all/facts";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { SceneCfg } from "../config/SceneCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityIconItem } from "./ActivityIconItem";
import { FIRST_PAY } from "./entries";
import { HostEntries } from "./HostEntries";
import { LeftTopRPConfig } from "./LeftTopRPConfig";
import { below, columnPlace, gridPlace, type Place, rowsOf } from "./leftTopPlaces";
import { leftTopState } from "./leftTopState";
import { SideSlide } from "./SideSlide";
import { judgeIsShow, sortEntries } from "./shownEntries";
import { LeftTopViewUI } from "./ui/LeftTopViewUI";

const FIELD = 0;
const AWAY = -422;
const MOVE_MS = 100;
const HALF_ENTRY = 40;
const TIP_AFTER_MS = 500;
/** Under the first payment's offer there is less room. */
const OFFER = 35;

/** What may bring, take or light an entry. */
const CAUSES = [
  "GET_MONTH_CARD_INFO_REPLY",
  "UPDATE_MONTH_CARD_INFO",
  "LEFT_TOP_FUNCBTN_REFESH",
  "FIRST_PAY_UPDATE",
  "FIGHT_TALISMAN_UPDATE",
  "ACTIVITY_WEEK_UPDATE",
  "ACTIVITY_WEEK_KUANGHUAN_UPDATE",
  "ON_ACTIVITY_DAILYREWARD",
  "GETYUWAN_UPDATE",
] as const;

/** The entries of events and offers. Folded, only those that matter in the scene are left. */
export class LeftTopPanel extends LeftTopViewUI {
  static get isShowAll(): boolean {
    return leftTopState.isShowAll;
  }

  static get lineNum(): number {
    return leftTopState.lineNum;
  }

  private _idArr: readonly number[] = [];
  private _hiddenBtnId: readonly number[] = [];
  /**
   * One button for each function, made when it first shows and kept after it is taken in.
   */
  private readonly _btnTab = new Map<number, ActivityIconItem>();
  /**
   * Counts the grid cells in use, the paper's included; the number of rows follows from it.
   */
  private _btnHSize = 0;
  private _sceneType = FIELD;
  private lastMapId = 0;
  /** What the player has chosen last. */
  private selectValue: 0 | 1 | null = null;
  private isFolded = true;
  /**
   * The latest tween of each button, so that a new move can stop it.
   */
  private readonly moves = new Map<ActivityIconItem, Tween<ActivityIconItem>>();
  private readonly slide = new SideSlide(this, AWAY);
  private hostEntries: HostEntries | null = null;

  protected override initialize(): void {
    super.initialize();
    this.left = 0;
    this.top = DeviceInfoManager.getTopSafeValue();
    this.zOrder = 1;
    for (const button of [this.foldBtn, this.unfoldBtn]) widen(button);
    this.hostEntries = new HostEntries(this);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.foldBtn, "click", this, this.selectShow, [0]);
    this.addAutoListener(this.unfoldBtn, "click", this, this.selectShow, [1]);
    this.addAutoListener(this.maxBtn, "click", this, this.lanyuanHandler);
    this.addAutoListener(dispatcher, "SCENE_ENTER", this, this.enterScene);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.showBtnHandler);
    for (const cause of CAUSES) this.addAutoListener(dispatcher, cause, this, this.showNobleBtn);
    this.addAutoListener(dispatcher, "RED_POINT", this, this.checkRedPoint);
    this.addAutoRegisteRedPoint(this.rpAdd, ["ttAdd"]);
    this.addAutoRegisteRedPoint(this.rpOpen, ["ttOpen"]);
  }

  protected override setOpenParam(mapId: number | null): void {
    this.slide.back();
    // Opening without a map leaves scene and folding as they are.
    if (mapId) this.enterScene(mapId);
  }

  override onOpened(): void {
    super.onOpened();
    this.showBtnHandler();
  }

  protected override onCloseed(): void {
    // The tip is due 500 ms after a layout and would otherwise run on a closed panel.
    this.clearTimer(this, this.showFirstPayTip);
    RedPointCtrl.instance.retireRedPoint(this.operateRPImg);
    super.onCloseed();
  }

  override close(): void {
    this.slide.out(() => super.close());
  }

  protected override onDestroy(): void {
    this.slide.stop();
    for (const tween of this.moves.values()) tween.stop();
    // Buttons that were taken in have no parent, so destroying the panel alone wouldn't reach
    // them.
    for (const button of this._btnTab.values()) button.destroy();
    super.onDestroy();
  }

  getBtn(funcId: number): ActivityIconItem | null {
    return this._btnTab.get(funcId) ?? null;
  }

  private enterScene(mapId: number): void {
    const cfg = SceneCfg.instance;
    this._sceneType = cfg.getSceneType(mapId);
    const group = cfg.belongGroup(mapId);
    // Only a group above 0 counts, so two maps that both have 0 are not taken for neighbours.
    const stays = group > 0 && group === cfg.belongGroup(this.lastMapId);
    const isNew = mapId !== this.lastMapId;
    // Must follow both comparisons; set earlier, each map would equal itself and the panel would
    // never come in anew.
    this.lastMapId = mapId;
    if (stays || !isNew) return;
    // The field opens unfolded only if the player last chose so. Other scenes start folded but
    // leave selectValue alone, which restores the choice on return.
    this.isFolded = this._sceneType !== FIELD || this.selectValue !== 1;
    this.slide.in(() => GlobalData.dispatcher.event("ACTION_PREVIEW_RESIZE_UI"));
    this.layOut();
    // Comes after layOut, which counts the cells that the announced rows are derived from.
    this.tellShowAll();
  }

  private selectShow(value: 0 | 1): void {
    this.selectValue = value;
    this.isFolded = value === 0;
    this.showBtnHandler();
  }

  private get isShowAll(): boolean {
    // On the field this holds even while folded, so it is not simply the opposite of isFolded.
    return this._sceneType === FIELD || !this.isFolded;
  }

  private tellShowAll(): void {
    leftTopState.isShowAll = this.isShowAll;
    leftTopState.lineNum = rowsOf(this._btnHSize);
    GlobalData.dispatcher.event("ACTION_LEFTTOP_SHOW_ALL_BTN", [leftTopState.isShowAll, leftTopState.lineNum]);
  }

  private lanyuanHandler(): void {
    activityAllFacts.showIssue();
  }

  // ---- the entries

  private showNobleBtn(): void {
    // Passes no arguments on, so that whatever the event carries isn't taken for the list of
    // changed ids.
    this.showBtnHandler();
  }

  showBtnHandler(changed: readonly number[] = []): void {
    // The flags are set only by an update that names the first payment while that function is
    // open; other layouts leave them alone.
    if (changed.includes(FIRST_PAY) && FuncOpenModel.instance.getFuncIsOpen(FIRST_PAY)) {
      SceneModel.instance._isshouci = SceneModel.instance._isshibai = true;
    }
    this.layOut();
    // These are the values told last. Growing from 5 cells to 6 starts a second row and is
    // announced, while going from 6 to 7 is not.
    const { isShowAll, lineNum } = leftTopState;
    if (isShowAll !== this.isShowAll || lineNum !== rowsOf(this._btnHSize)) this.tellShowAll();
  }

  private layOut(): void {
    [this._idArr, this._hiddenBtnId] = sortEntries(this.isFolded);
    // The sign picks the container: above 0 the grid, below 0 the column. An id with 0 or without
    // a row goes into neither.
    const placeOf = (id: number): number => ActionOpenCfg.instance.getCfgById(id)?.place ?? 0;
    const grid = this._idArr.filter((id) => placeOf(id) > 0);
    const column = this._idArr.filter((id) => placeOf(id) < 0);
    // The paper stands behind the last of them.
    this.maxBtn.visible = this._sceneType === FIELD && activityAllFacts.hasIssue();
    // Places count from 0, so the length is the index of the first free cell: after 7 entries the
    // paper gets index 7.
    const paper = gridPlace(grid.length);
    this.maxBtn.pos(paper.x + HALF_ENTRY, paper.y + HALF_ENTRY);
    // Five entries and the paper use 6 cells and so need a second row.
    this._btnHSize = grid.length + (this.maxBtn.visible ? 1 : 0);
    const rows = rowsOf(this._btnHSize);
    for (const [n, id] of grid.entries()) this.put(id, this.btnConH, gridPlace(n));
    for (const [m, id] of column.entries()) {
      // There may be no place for an entry; it is then taken in, although it isn't among the
      // hidden ids.
      const place = columnPlace(m, rows);
      if (place) this.put(id, this.btnConV, place);
      else this.takeIn(id);
    }
    for (const id of this._hiddenBtnId) this.takeIn(id);
    // Has to come before checkRedPoint, which reads whether the unfold button is visible.
    this.showFoldButtons();
    this.checkRedPoint();
    GlobalData.dispatcher.event("ACTION_PREVIEW_RESIZE_UI");
    // Later than the 100 ms moves, so the entries have come to rest by then.
    this.timerOnce(TIP_AFTER_MS, this, this.showFirstPayTip);
    this.placeOthers(column.length);
  }

  private put(id: number, container: Box, place: Place): void {
    let button = this._btnTab.get(id);
    if (!button) {
      button = ActivityIconItem.create();
      button.funcId = id;
      this._btnTab.set(id, button);
    }
    // A button that is new or was taken in comes out of the fold button; one still on the panel
    // goes on from where it is.
    if (!button.parent) button.pos(this.foldBtn.x, this.foldBtn.y);
    container.addChild(button);
    this.move(button, { ...place, alpha: 1 });
  }

  /** The entry flies into the fold button. */
  private takeIn(id: number): void {
    const button = this._btnTab.get(id);
    // Without a parent the button is already in. It leaves its container only at the end of the
    // move, so the flight can be seen.
    if (button?.parent)
      this.move(button, { x: this.foldBtn.x, y: this.foldBtn.y, alpha: 0 }, () => button.removeSelf());
  }

  private move(
    button: ActivityIconItem,
    goal: Place & { readonly alpha: number },
    then: (() => void) | null = null,
  ): void {
    // Two tweens would pull the same button to different places, and an unfinished taking in would
    // still remove a button that has just been put back.
    this.moves.get(button)?.stop();
    const tween = new Tween<ActivityIconItem>(button).to(goal, MOVE_MS).easing(Easing.Circular.InOut).onComplete(then);
    this.moves.set(button, tween.start());
  }

  private placeOthers(inColumn: number): void {
    const isField = this._sceneType === FIELD;
    // Before the first payment has ever been laid out it has no button, which counts as no offer.
    const hasOffer = this.getBtn(FIRST_PAY)?.hasOffer ?? false;
    this.hostEntries?.updateRp();
    // With an offer everything moves 35 down: 400 becomes 435.
    const y = below(inColumn) + (hasOffer ? OFFER : 0);
    this.hostEntries?.place(y, isField);
  }

  private showFirstPayTip(): void {
    // The button is looked up when the timer fires and may be null.
    this.tipFirstPay.setPayBtn(this.getBtn(FIRST_PAY));
  }

  /** There only where something can be folded. */
  private showFoldButtons(): void {
    // While unfolded, the hidden ids don't tell what folding would hide, so the folded split is
    // worked out for that. judgeIsShow drops those that wouldn't show in any case.
    const canFold = (this.isFolded ? this._hiddenBtnId : sortEntries(true)[1]).some(judgeIsShow);
    this.foldBtn.visible = canFold && !this.isFolded;
    this.unfoldBtn.visible = canFold && this.isFolded;
  }

  /** While folded, the unfold button tells of what is new behind it. */
  private checkRedPoint(): void {
    // Only ids that unfolding would bring out count. In the tests these are six grid entries and
    // the one in the column.
    const behind = this.unfoldBtn.visible ? sortEntries(false)[0].filter((id) => this._hiddenBtnId.includes(id)) : [];
    // getRps is passed as a bare function, which works because it doesn't use this.
    const names = behind.flatMap(LeftTopRPConfig.getRps);
    RedPointCtrl.instance.registeRedPoint(this.operateRPImg, names);
  }
}

/** Fold buttons are easier to hit than they look. */
function widen(button: Sprite): void {
  // Reaches 25 past the right edge and 10 above and below, measured at each hit. A button of 40 by
  // 40 takes x from 0 to below 65 and y from -10 to below 50.
  button.hitArea = {
    contains: (x, y) => x >= 0 && x < button.width + 25 && y >= -10 && y < button.height + 10,
  };
}
