import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { Easing, Tween } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { SceneCfg } from "../config/SceneCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityIconItem, redPointsOf } from "./ActivityIconItem";
import { isOffered } from "./entries";
import { columnPlace, gridPlace, type Place, rowsOf } from "./leftTopPlaces";
import { leftTopState } from "./leftTopState";
import { SideSlide } from "./SideSlide";
import { LeftTopViewUI } from "./ui/LeftTopViewUI";

const FIELD = 0;
const FIRST_PAY = 51;
const AWAY = -422;
const MOVE_MS = 100;
const NOT_LISTED = -1;
/** Not shown before the server knows of them. */
const NEVER_UNLISTED = [79000, 79050];

/** The entries of events and offers. Folded, only those that matter in the scene are left. */
export class LeftTopPanel extends LeftTopViewUI {
  static get isShowAll(): boolean {
    return leftTopState.isShowAll;
  }

  static get lineNum(): number {
    return leftTopState.lineNum;
  }

  private _idArr: number[] = [];
  private _hiddenBtnId: number[] = [];
  private readonly _btnTab = new Map<number, ActivityIconItem>();
  private _btnHSize = 0;
  private _sceneType = FIELD;
  private lastMapId = 0;
  /** What the player has chosen last. */
  private selectValue: 0 | 1 | null = null;
  private isFolded = true;
  private readonly moves = new Map<ActivityIconItem, Tween<ActivityIconItem>>();
  private readonly slide = new SideSlide(this, AWAY);

  protected override initialize(): void {
    super.initialize();
    this.left = 0;
    this.top = DeviceInfoManager.getTopSafeValue();
    this.zOrder = 1;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.foldBtn, "click", this, this.selectShow, [0]);
    this.addAutoListener(this.unfoldBtn, "click", this, this.selectShow, [1]);
    this.addAutoListener(dispatcher, "SCENE_ENTER", this, this.enterScene);
    this.addAutoListener(dispatcher, "LEFT_TOP_FUNCBTN_REFESH", this, this.showBtnHandler);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.showBtnHandler);
    this.addAutoListener(dispatcher, "RED_POINT", this, this.checkRedPoint);
  }

  protected override setOpenParam(mapId: number | null): void {
    if (mapId) this.enterScene(mapId);
  }

  override onOpened(): void {
    super.onOpened();
    this.showBtnHandler();
  }

  protected override onDestroy(): void {
    this.slide.stop();
    for (const tween of this.moves.values()) tween.stop();
    super.onDestroy();
  }

  getBtn(funcId: number): ActivityIconItem | null {
    return this._btnTab.get(funcId) ?? null;
  }

  private enterScene(mapId: number): void {
    const cfg = SceneCfg.instance;
    this._sceneType = cfg.getSceneType(mapId);
    const group = cfg.belongGroup(mapId);
    const stays = group > 0 && group === cfg.belongGroup(this.lastMapId);
    const isNew = mapId !== this.lastMapId;
    this.lastMapId = mapId;
    if (stays || !isNew) return;
    this.isFolded = this._sceneType !== FIELD || this.selectValue !== 1;
    this.slide.in();
    this.showBtnHandler();
    this.tellShowAll();
  }

  private selectShow(value: 0 | 1): void {
    this.selectValue = value;
    this.isFolded = value === 0;
    this.showBtnHandler();
    this.tellShowAll();
  }

  private tellShowAll(): void {
    leftTopState.isShowAll = this._sceneType === FIELD || !this.isFolded;
    leftTopState.lineNum = rowsOf(this._btnHSize);
    GlobalData.dispatcher.event("ACTION_LEFTTOP_SHOW_ALL_BTN", [leftTopState.isShowAll, leftTopState.lineNum]);
  }

  // ---- which entries

  showBtnId(): void {
    this._idArr = [];
    this._hiddenBtnId = [];
    for (const { id, keepFolded } of ActionOpenCfg.instance.getOperatorCfg()) {
      const isUnlisted = FuncOpenModel.instance.getFuncStateById(id) === NOT_LISTED;
      if (isUnlisted && NEVER_UNLISTED.includes(id)) continue;
      const isKept = SceneUtil.isCommonScene && keepFolded !== 0;
      const isShown = isUnlisted || (this.judgeIsShow(id) && (!this.isFolded || isKept));
      (isShown ? this._idArr : this._hiddenBtnId).push(id);
    }
  }

  judgeIsShow(id: number): boolean {
    const group = ActionOpenCfg.instance.getCfgById(id)?.group ?? [];
    return isOffered(id) && (group.length === 0 || group.some((sub) => FuncOpenModel.instance.getFuncNeedShow(sub)));
  }

  showBtnHandler(changed: readonly number[] = []): void {
    if (changed.includes(FIRST_PAY) && FuncOpenModel.instance.getFuncIsOpen(FIRST_PAY)) {
      SceneModel.instance._isshouci = SceneModel.instance._isshibai = true;
    }
    this.showBtnId();
    const placeOf = (id: number): number => ActionOpenCfg.instance.getCfgById(id)?.place ?? 0;
    const grid = this._idArr.filter((id) => placeOf(id) > 0);
    const column = this._idArr.filter((id) => placeOf(id) < 0);
    this._btnHSize = grid.length;
    const rows = rowsOf(grid.length);
    for (const [n, id] of grid.entries()) this.put(id, this.btnConH, gridPlace(n));
    for (const [m, id] of column.entries()) {
      const place = columnPlace(m, rows);
      if (place) this.put(id, this.btnConV, place);
    }
    for (const id of this._hiddenBtnId) this.takeIn(id);
    this.showFoldButtons();
    this.checkRedPoint();
    GlobalData.dispatcher.event("ACTION_PREVIEW_RESIZE_UI");
  }

  private put(id: number, container: Box, place: Place): void {
    let button = this._btnTab.get(id);
    if (!button) {
      button = ActivityIconItem.create();
      button.funcId = id;
      this._btnTab.set(id, button);
    }
    if (!button.parent) button.pos(this.foldBtn.x, this.foldBtn.y);
    container.addChild(button);
    this.move(button, { ...place, alpha: 1 });
  }

  /** The entry flies into the fold button. */
  private takeIn(id: number): void {
    const button = this._btnTab.get(id);
    if (button?.parent)
      this.move(button, { x: this.foldBtn.x, y: this.foldBtn.y, alpha: 0 }, () => button.removeSelf());
  }

  private move(
    button: ActivityIconItem,
    goal: Place & { readonly alpha: number },
    then: (() => void) | null = null,
  ): void {
    this.moves.get(button)?.stop();
    const tween = new Tween<ActivityIconItem>(button).to(goal, MOVE_MS).easing(Easing.Circular.InOut).onComplete(then);
    this.moves.set(button, tween.start());
  }

  /** There is something to fold or to unfold. */
  private showFoldButtons(): void {
    const ids = ActionOpenCfg.instance.getOperatorCfg().map(({ id }) => id);
    const hasEntries = ids.some((id) => this.judgeIsShow(id));
    this.foldBtn.visible = hasEntries && !this.isFolded;
    this.unfoldBtn.visible = hasEntries && this.isFolded;
  }

  /** While folded, the unfold button tells of what is new behind it. */
  private checkRedPoint(): void {
    const points = RedPointCtrl.instance;
    const hidden = this._hiddenBtnId.filter((id) => this.judgeIsShow(id));
    this.operateRPImg.visible = this.isFolded && hidden.flatMap(redPointsOf).some((name) => points.getRPProperty(name));
  }
}
