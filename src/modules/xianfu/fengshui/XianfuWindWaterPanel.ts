/*
 * Shows the estate's decorations in three tabs and lets the player raise the chosen one. A change
 * of tab fills _ids and the list; choosing in the list runs updateAttView, which compares the row
 * with that of the next level and draws attributes, effects and price. The price step leaves its
 * result in _numDiff, which the upgrade button relies on. News of the decorations refills the list
 * and keeps the choice, while a change in the bag redraws only the chosen one.
 */
import { GlobalData } from "../../../base/GlobalData";
import { BagModel } from "../../bag/BagModel";
import { openLackPropAlert } from "../../bag/BagUtil";
import { AttrUtil } from "../../common/AttrUtil";
import { ruleHelp } from "../../common/alerts";
import { chainArr } from "../../common/arrange";
import { creatEff } from "../../common/creatEff";
import { AttrItemCfg } from "../../config/AttrItemCfg";
import { XianfuDecorateCfg, XianfuFengShuiCfg } from "../../config/estateTables";
import { WindowManager } from "../../core/WindowManager";
import { PlayerModel } from "../../player/PlayerModel";
import { RedPointCtrl } from "../../redPoint/RedPointCtrl";
import { BtnGroup } from "../../widgets/BtnGroup";
import { CustomList } from "../../widgets/CustomList";
import { FENG_SHUI } from "../buildings";
import { type Decoration, levelOf } from "../fengShui";
import { XianfuCtrl } from "../XianfuCtrl";
import { canRaiseDecoration, DECORATION_RPS, XianfuModel } from "../XianfuModel";
import { XianfuWindWaterViewUI } from "./ui/XianfuWindWaterViewUI";
import { XianfuResItem } from "./XianfuResItem";

const RULES = 20044;
const TOTALS = 251;
const PRODUCTION = 0;
/**
 * Kinds of production bonus, which decide whether a gain is written plain or in percent.
 */
const [MORE, SHARE] = [1, 2];
/** Effects that count in pieces, not in percent. */
const COUNTED = [3, 6];
const GAP = 3;
const LAST_FLAME = 19;
const RADIUS = 70;
/**
 * A pie of a full turn would end at the angle where it starts, so the share stops at 0.99, or
 * 356.4 degrees.
 */
const [START, FULL_TURN, MOST] = [90, 360, 0.99];
const [ENOUGH, SHORT] = ["#FDFDFF", "#ff7462"];

/** The decorations of the estate and the luck that they bring. */
export class XianfuWindWaterPanel extends XianfuWindWaterViewUI {
  private readonly tabs = new BtnGroup();
  private readonly list = CustomList.create("h", 48, 870, 621, 181, XianfuResItem, 8) as CustomList<number>;
  private readonly flame = creatEff(null, "activeCircle2", LAST_FLAME);
  /**
   * The ids of the open tab in the order of the list, whose selected index points into them.
   */
  private _ids: number[] = [];
  /**
   * Held minus needed for the chosen decoration; below zero it is the amount lacking.
   */
  private _numDiff = 0;

  private get model(): XianfuModel {
    return XianfuModel.instance;
  }

  private line(i: 0 | 1 | 2 | 3) {
    return [this[`attNameTxt_${i}`], this[`proAttTxt_${i}`], this[`arrImg_${i}`]] as const;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.tabs.setBtns(this.btnGroup_0, this.btnGroup_1, this.btnGroup_2);
    this.list.selectEnable = true;
    this.addChild(this.list);
    // Beside the slot, whose mask would cut it off.
    this.flame.pos(this.iconMatUp.x - 40, this.iconMatUp.y - 40);
    // The flame lies over the slot and would otherwise catch the taps meant for it.
    this.flame.mouseEnabled = false;
    // Put in at the index of the number, the flame comes to lie just beneath it and the number
    // stays readable.
    this.matBox.addChildAt(this.flame, this.matBox.getChildIndex(this.txtMatUpNum));
    this.iconMatUp.boxVisible = false;
    this.iconMatUp.needTip = false;
    this.maskIconUp.graphics.drawCircle(50, 50, 47, "#000000");
    this.iconMatUp.mask = this.maskIconUp;
    this.compPower.setShowBtnAtt(true);
    this.compPower.setAttCallBack(() => WindowManager.instance.open(TOTALS));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "XIANFU_WIND_WATER_UPTATE", this, this.refresh);
    this.addAutoListener(dispatcher, "XIANFU_SHENGJI_UPDATE", this, this.updateFengshuiLv);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateAttView);
    this.addAutoListener(this.tabs, "change", this, this.updateView);
    this.addAutoListener(this.list, "select", this, this.updateAttView);
    this.addAutoListener(this.upGradeBtn, "click", this, this.upGradeBtnHandler);
    this.addAutoListener(this.btnRule, "click", this, () => ruleHelp(RULES));
    for (const [i, dot] of [this.dotImg_0, this.dotImg_1, this.dotImg_2].entries())
      this.addAutoRegisteRedPoint(dot, [DECORATION_RPS[i] ?? ""]);
  }

  override onOpened(): void {
    super.onOpened();
    this.flame.visible = false;
    this.flame.play();
    // On a first opening _ids is still empty, so this draws the level alone; the details follow
    // when searchOne picks a tab.
    this.updateFengshuiLv();
    this.searchOne();
  }

  protected override onDestroy(): void {
    // The button group isn't added to the panel as a child, so it is destroyed on its own.
    this.tabs.destroy();
    super.onDestroy();
  }

  /**
   * Opens the first tab with a lit point; when none is lit, findIndex gives -1 and the first tab
   * is taken.
   */
  private searchOne(): void {
    const lit = DECORATION_RPS.findIndex((name) => RedPointCtrl.instance.getRPProperty(name));
    this.tabs.selectedIndex = Math.max(0, lit);
  }

  /**
   * The list comes first: raising 1101 turns it into 1102, and updateFengshuiLv ends by drawing
   * the chosen id out of _ids.
   */
  private refresh(): void {
    this.setListDatas(true);
    this.updateFengshuiLv();
  }

  private updateFengshuiLv(): void {
    const level = this.model.fengshuiLv;
    const row = XianfuFengShuiCfg.instance.getCfgById(level);
    if (!row) return;
    this.imgLv.skin = `resources/icon/pankou_fenshui/${row.flag}.png`;
    this.decorateStage.value = `${level}a`;
    this.txtExp.text = `${PlayerModel.instance.getCurrencyById(FENG_SHUI)}/${row.need}`;
    this.txtExp.visible = false;
    this.updateAttView();
  }

  // ---- the decorations of a tab

  private updateView(): void {
    // Without this the index from the last tab would carry over. From -1, setListDatas falls back
    // to 0, and then the first decoration that can be raised is chosen, if there is one.
    this.list.selectedIndex = -1;
    this.setListDatas(false);
    this.list.selectedIndex = Math.max(0, this._ids.findIndex(canRaiseDecoration));
  }

  private setListDatas(isUpdate: boolean): void {
    const rows = XianfuDecorateCfg.instance;
    this._ids = this.model.getDecorations(Math.max(0, this.tabs.selectedIndex));
    // The power is the sum over the whole estate, not over the open tab; an id without a row adds
    // 0.
    this.compPower.setValue(this.model.fengshuiResList.reduce((sum, id) => sum + (rows.getCfgById(id)?.power ?? 0), 0));
    this.list.fadeInTween = !isUpdate;
    this.list.datas = this._ids;
    this.list.selectedIndex = Math.max(0, this.list.selectedIndex);
  }

  // ---- the chosen one

  private get chosen(): Decoration | null {
    return XianfuDecorateCfg.instance.getCfgById(this._ids[this.list.selectedIndex] ?? 0);
  }

  private updateAttView(): void {
    const row = this.chosen;
    if (!row) return;
    // Levels of one slot have consecutive ids, so 1101 is followed by 1102. No row there means
    // that the highest level is reached.
    const next = XianfuDecorateCfg.instance.getCfgById(row.id + 1);
    this.setAttr(row, next);
    this.fengshuiAddAttr(row, next);
    this.showPrice(next ? row.cost : null);
    // The parts are lined up last, because their texts have just changed.
    for (const i of [0, 1, 2, 3] as const) chainArr(this.line(i), GAP);
  }

  /**
   * With 2 held of 9 needed, _numDiff is -7, the text reads 2/9 in red and the pie covers 80
   * degrees. Null stands for the highest level: button and material disappear, and the flame stays
   * off although the difference isn't negative.
   */
  private showPrice(cost: readonly number[] | null): void {
    this.upGradeBtn.visible = this.matBox.visible = cost !== null;
    this.goMaxLv.visible = cost === null;
    const [material = 0, needed = 0] = cost ?? [];
    const held = BagModel.instance.getItemCountById(material);
    this._numDiff = held - needed;
    const isEnough = this._numDiff >= 0;
    this.flame.visible = cost !== null && isEnough;
    if (!cost) return;
    this.iconMatUp.dataSource = [material, 0, 0, null];
    this.txtMatUpNum.text = `${held}/${needed}`;
    this.txtMatUpNum.color = isEnough ? ENOUGH : SHORT;
    const { graphics } = this.maskSp;
    // Otherwise each new pie would be drawn over the old ones, and a smaller share wouldn't show.
    graphics.clear();
    const share = Math.min(held / Math.max(1, needed), MOST);
    graphics.drawPie(0, 0, RADIUS, START, START + FULL_TURN * share, "#d2402f");
  }

  private setAttr(row: Decoration, next: Decoration | null): void {
    // The next level decides which attributes are listed, so one that it adds appears with 0 now.
    // Values are paired by position, not by attribute id, so both rows need the same order.
    const shown = (next ?? row).attrs;
    for (const i of [0, 1] as const) {
      const [nameTxt, gainTxt, arrow] = this.line(i);
      const [attrId = 0, value = 0] = shown[i] ?? [];
      nameTxt.visible = gainTxt.visible = attrId > 0;
      arrow.visible = attrId > 0 && next !== null;
      if (attrId === 0) continue;
      const item = AttrItemCfg.instance.getCfgById(attrId);
      const now = row.attrs[i]?.[1] ?? 0;
      const gain = value - now;
      const isShare = item?.isShare === 1;
      nameTxt.text = `${item?.name ?? ""}：`;
      // Going from 120 to 150 reads "120 +30"; without a gain the number stands alone.
      gainTxt.text = `${now}${gain > 0 ? ` +${isShare ? `${AttrUtil.formatFloatNum(gain)}%` : Math.round(gain)}` : ""}`;
    }
  }

  /** The luck that it brings, and what else it is good for. */
  private fengshuiAddAttr(row: Decoration, nextRow: Decoration | null): void {
    // At the highest level the row is compared with itself, so the gains are 0 and their texts and
    // arrows are hidden.
    const next = nextRow ?? row;
    const [luckTxt, luckGain, luckArrow] = this.line(2);
    const [effectTxt, effectGain, effectArrow] = this.line(3);
    this.xianfu_jiaju.skin = `resources/ui/pankoufengshui/${row.picture}.png`;
    this.xianfu_jiaju.gray = levelOf(row.id) === 0;
    this.decorateName.text = row.name;
    const luck = next.fengShui - row.fengShui;
    luckTxt.text = `风水值：${row.fengShui}`;
    luckGain.text = `+${luck}`;
    luckGain.visible = luckArrow.visible = luck > 0;
    const [now, gain, unit] = effectOf(row, next);
    effectGain.visible = effectArrow.visible = gain > 0;
    // At level 0 the gain is spelled out as a whole effect under 布置后, as there is none yet to add
    // to. From level 1 on, the present effect is written out and the gain follows as a bare
    // number.
    if (levelOf(row.id) === 0) {
      effectTxt.text = "布置后：";
      effectGain.text = textOf(next, gain);
    } else {
      effectTxt.text = textOf(next, now);
      effectGain.text = unit(gain);
    }
  }

  private upGradeBtnHandler(): void {
    const row = this.chosen;
    if (!row) return;
    // Relies on the last showPrice, which runs again with each choice and each change in the bag.
    // With -7, the other branch asks for the 7 that are lacking.
    if (this._numDiff >= 0) XianfuCtrl.instance.upgradeFengShuiDecorate([row.id]);
    else openLackPropAlert(row.cost[0] ?? 0, -this._numDiff);
  }
}

/** What a decoration is good for now, what the next level adds, and how that is written. */
function effectOf(
  row: Decoration,
  next: Decoration,
): readonly [now: number, gain: number, text: (gain: number) => string] {
  // Production keeps building and kind in front, so its value is at place 2; other effects have
  // theirs at place 0.
  const place = next.effect === PRODUCTION ? 2 : 0;
  const now = row.params[place] ?? 0;
  const gain = (next.params[place] ?? 0) - now;
  const kind = next.effect === PRODUCTION ? next.params[1] : undefined;
  if (kind === SHARE) return [now, gain, (more) => `  +${more}%`];
  // Effect 3 going from 1 to 2 gives " +1", effect 4 going from 10 to 20 gives " +10%". A
  // production bonus that is neither MORE nor SHARE is in percent too.
  const isPlain = kind === MORE || (kind === undefined && COUNTED.includes(next.effect));
  return [now, gain, (more) => ` +${more}${isPlain ? "" : "%"}`];
}

/**
 * The value is passed in apart from the row, so the same wording serves for the present amount and
 * for a gain.
 */
function textOf({ effect, params }: Decoration, value: number): string {
  const model = XianfuModel.instance;
  const [building = 0, kind = 0] = params;
  return effect === PRODUCTION
    ? model.getType0AttAddStr(kind, building, value, params)
    : model.getAttAddStr(effect, value);
}
