import { GlobalData } from "../../base/GlobalData";
import { getColorByQuality } from "../common/colours";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { showTotals } from "../growthDialogs/totals";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import type { LineCtrl } from "./LineCtrl";
import { LineFace } from "./LineFace";
import { QUALITIES } from "./LineModel";
import { LineStage } from "./LineStage";
import { SBItem } from "./SBItem";
import { STAR_ROSE } from "./successPictures";
import { ImmortalHuanhuaViewUI } from "./ui/ImmortalHuanhuaViewUI";

const COLUMN_OF_ATTRS = 6;
const CELL = 100;
const GAP = 25;
const LIST_X = 35;
const LIST_Y = 796;

/** Activates the looks of a growth line, raises them by stars and chooses the one that is worn. */
export abstract class LineLookPanel extends ImmortalHuanhuaViewUI {
  private readonly stage = LineStage.create();
  private readonly list = CustomList.create("h", LIST_X, LIST_Y, 650, 152, SBItem, GAP) as CustomList<number>;
  private readonly qualities = new BtnGroup();
  private face!: LineFace;
  /** The look on the screen; 0 before there is one. */
  private _showId = 0;
  /** The tab and the place of the look that was chosen last. */
  private _recordSelect: readonly [tab: number, index: number] = [0, 0];
  /** The item whose look the next opening shows. */
  private _tiaoZhuanItemId = 0;

  protected abstract get ctrl(): LineCtrl;

  protected override initialize(): void {
    super.initialize();
    const { model } = this.ctrl;
    this.face = new LineFace(this, model.line, model.line.looks);
    this.huanhuaPanel.addChild(this.stage);
    this.atkMsz.setShowBtnAtt(false);
    this.huanhuaPanel.addChild(this.list);
    this.list.selectEnable = true;
    this.list.setExternalData(model);
    this.qualities.setBtns(this.zhenpinBtn, this.jipinBtn, this.juepinBtn);
    this.step.take = () => this.ctrl.magicLev(this._showId);
  }

  protected override setOpenParam(itemId: number | null): void {
    this._tiaoZhuanItemId = itemId ?? 0;
    if (this.displayedInStage) this.choose();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { looks, events } = this.ctrl.model.line;
    this.face.addListeners(this.refresh);
    this.addAutoListener(this.qualities, "change", this, this.showQuality);
    this.addAutoListener(this.list, "select", this, this.lookChosen);
    this.addAutoListener(this.changeImg, "click", this, this.wear);
    this.addAutoListener(this.sumAttrBtn, "click", this, this.showTotals);
    for (const [i, dot] of [this.dotImg_4, this.dotImg_5, this.dotImg_6].entries()) {
      this.addAutoRegisteRedPoint(dot, looks.redPoints.slice(i, i + 1));
    }
    const { dispatcher } = GlobalData;
    if (events.lookRaised) this.addAutoListener(dispatcher, events.lookRaised, this, this.celebrate);
    if (events.lookShown) this.addAutoListener(dispatcher, events.lookShown, this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.stage.rest(this.ctrl.model);
    this.choose();
  }

  protected override onCloseed(): void {
    this.stage.still();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.qualities.destroy();
    super.onDestroy();
  }

  /** Begins with the look of the item, else with what can be raised, else with the first one. */
  private choose(): void {
    const { model } = this.ctrl;
    const itemId = this._tiaoZhuanItemId;
    this._tiaoZhuanItemId = 0;
    const ofItem = model.panDuanpingzhi(itemId);
    const tab = Math.max(
      0,
      ofItem >= 0 ? ofItem : this.looks.findIndex((ids) => ids.some((id) => model.isLookReady(id))),
    );
    const ids = this.looks[tab] ?? [];
    const wanted = (id: number): boolean => (ofItem >= 0 ? model.lookCost(id)[0] === itemId : model.isLookReady(id));
    this._recordSelect = [tab, Math.max(0, ids.findIndex(wanted))];
    this.qualities.selectedIndex = tab;
  }

  /** The looks by the tabs of their qualities. */
  private get looks(): number[][] {
    return QUALITIES.map((quality) => this.ctrl.model.cfg.getSkinCfgByType(quality).map(({ id }) => id));
  }

  /** What was chosen on another tab stays on the screen until a look of this one is tapped. */
  private showQuality(): void {
    const tab = this.qualities.selectedIndex;
    const ids = this.looks[tab] ?? [];
    const width = ids.length * (CELL + GAP) - GAP;
    this.list.x = Math.max(LIST_X, (this.width - width) / 2);
    this.list.datas = ids;
    this.list.selectedIndex = this._recordSelect[0] === tab ? this._recordSelect[1] : -1;
  }

  private lookChosen(): void {
    if (this.list.selectedData) {
      this._showId = this.list.selectedData;
      this._recordSelect = [this.qualities.selectedIndex, this.list.selectedIndex];
    }
    this.showDetails();
  }

  private refresh(): void {
    this.list.datas = this.list.datas;
    this.showDetails();
  }

  private showDetails(): void {
    const { model } = this.ctrl;
    const showId = this._showId;
    if (!model.hasInfo || !showId) return;
    const star = model.starOf(showId);
    const isActive = star > 0;
    const row = model.cfg.getHuanhuaCfgByIdAndLev(showId, star);
    const next = model.cfg.getHuanhuaCfgByIdAndLev(showId, star + 1);
    const look = ExteriorCfg.instance.getCfgById(model.appearanceOf(showId));
    this.stage.showLook(model, showId);
    this.NameTxt.text = look?.name ?? "";
    this.NameTxt.color = getColorByQuality(look?.quality ?? 0);
    this.useImg.visible = model.isShown(showId);
    this.changeImg.visible = isActive && !this.useImg.visible;
    this.noActImg.visible = this.tipTxt.visible = !isActive;
    this.tipTxt.text = model.wayTo(showId).join("+");
    this.starTxt.text = isActive ? `${star}阶` : "";
    this.atkMsz.setValue(model.otherValue.幻化战力);
    this.attrLines.setRows(row, next, COLUMN_OF_ATTRS);
    this.step.setStep(next && model.lookCost(showId), isActive ? "升阶" : "激活");
  }

  private wear(): void {
    this.ctrl.changeMagic(this._showId);
  }

  /** A first star has a dialog of its own. */
  private celebrate(): void {
    const { model } = this.ctrl;
    if (model.starOf(model._huanhuaActId) > 1) SuccessEffectCtrl.instance.play(STAR_ROSE);
  }

  private showTotals(): void {
    const { line, otherValue, attr, cfg } = this.ctrl.model;
    showTotals(line.lookTotals, otherValue.幻化战力, attr.幻化总属性, cfg.huanhuaAttrIndices);
  }
}
