import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { AttrPair } from "../../utils/attr/attributes";
import { openLackPropAlert } from "../bag/BagUtil";
import { calcAttr } from "../common/AttrUtil";
import { ruleHelp } from "../common/alerts";
import type { CustomClip } from "../common/CustomClip";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import {
  type ArrayRow,
  FiveElementsPositionCountCfg,
  FiveElementsPositionLevelCfg,
} from "../config/fiveElementsTables";
import { ItemMaterialCfg } from "../config/itemTables";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { nextStep } from "./arrays";
import { FivewalkCtrl } from "./FivewalkCtrl";
import { FivewalkGroupItem } from "./FivewalkGroupItem";
import { FivewalkModel } from "./FivewalkModel";
import { ARRAYS, ATTRIBUTES, ELEMENT, SKILL } from "./realmWindows";
import { FivewalkGroupViewUI } from "./ui/FivewalkGroupViewUI";

const [RULE, BAG, BAG_PAGE, LAST_LIGHT, MOST] = [280017, 9, 5, 15, 5];
const [ENOUGH, SHORT] = ["#2be45e", "#ef432c"];
/** Where the places stand, by how many there are; the eye first. */
const PLACES: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [],
  [[291, 352]],
  [[291, 182], [291, 490]],
  [[291, 182], [172, 490], [405, 490]],
  [[291, 182], [113, 304], [461, 304], [291, 490]],
  [[291, 182], [113, 304], [461, 304], [172, 490], [405, 490]],
]; // biome-ignore format: a figure a line

/** The five arrays, one at a time. */
export class FivewalkGroupView extends FivewalkGroupViewUI {
  private readonly _coms = Array.from({ length: MOST }, () => FivewalkGroupItem.create());
  private readonly elements = new BtnGroup();
  private readonly glows: CustomClip[] = [];
  private _type = 1;
  private _allAttr: readonly AttrPair[] = [];
  private _costId = 0;
  private _curCfg: ArrayRow | null = null;

  private get model(): FivewalkModel {
    return FivewalkModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.elements.setBtns(this.btn_1, this.btn_2, this.btn_3, this.btn_4, this.btn_5);
    this.compSHenjia.setShowBtnAtt(false);
    for (const com of this._coms) this.slotBox.addChild(com).visible = false;
    for (const button of [this.equipBtn, this.powerBtn]) {
      const glow = creatEff(button, "btnLight", LAST_LIGHT);
      glow.pos(-2, -9);
      glow.mouseEnabled = false;
      this.glows.push(glow);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { instance: windows } = WindowManager;
    this.addAutoListener(GlobalData.dispatcher, "FIVEWALK_POS_INFO", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, () => this.callLater(this.refresh));
    this.addAutoListener(this.elements, "change", this, this.pick);
    this.addAutoListener(this.equipBtn, "click", this, this.equipHandler);
    this.addAutoListener(this.powerBtn, "click", this, this.raise);
    this.addAutoListener(this.bagBtn, "click", this, () => windows.open(BAG, BAG_PAGE));
    this.addAutoListener(this.showBtn, "click", this, () => windows.openDialog(ELEMENT, this._type));
    this.addAutoListener(this.skillBox, "click", this, () => windows.openDialog(SKILL, [0, 0, this._curCfg]));
    this.addAutoListener(this.allBtn, "click", this, () =>
      windows.openDialog(ATTRIBUTES, [this._allAttr, this.model.fight]),
    );
    this.addAutoListener(this.itemImg, "click", this, () => openLackPropAlert(this._costId, 1));
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(ARRAYS);
    this.elements.selectedIndex = 0;
    FivewalkCtrl.instance.wuxingDataInfoReq(0);
  }

  private pick(): void {
    const index = this.elements.selectedIndex;
    this._type = index + 1;
    for (const [i, button] of this.elements.btns.entries()) lightOf(button).visible = i === index;
    this.refresh();
  }

  private refresh(): void {
    const { weapRp, powerRp, fight } = this.model;
    const slots = this.model.slotsOf(this._type);
    const filled = slots.filter(([, itemId]) => itemId > 0);
    const better = weapRp.get(this._type) ?? [];
    for (const [i, com] of this._coms.entries()) {
      const [slot, at] = [slots[i], PLACES[slots.length]?.[i]];
      com.visible = slot !== undefined && at !== undefined;
      if (!slot || !at) continue;
      com.pos(...at);
      com.show(slot, this._type);
      com.rp.visible = better.includes(slot[0]);
    }
    for (const [i, button] of this.elements.btns.entries()) {
      (button.getChildByName("rp") as Sprite).visible = weapRp.has(i + 1) || powerRp.has(i + 1);
    }
    this.compSHenjia.setValue(fight);
    this._curCfg = FiveElementsPositionCountCfg.instance.getCfg(this._type, Math.max(1, filled.length));
    this.showAttrs(filled);
    this.showStep();
    const [canFill, canRise] = this.glows;
    for (const [glow, isLit] of [
      [canFill, better.length > 0],
      [canRise, powerRp.has(this._type)],
    ] as const) {
      if (!glow) continue;
      glow.visible = isLit;
      if (isLit) glow.play();
      else glow.stop();
    }
  }

  private showAttrs(filled: readonly (readonly [place: number, itemId: number, level: number])[]): void {
    const table = FiveElementsPositionLevelCfg.instance;
    this._allAttr = filled.flatMap(([, itemId, level]) => [
      ...(table.getCfg(this._type, level - 1)?.attr ?? []),
      ...(ItemMaterialCfg.instance.getItemCfgById(itemId)?.attrs ?? []),
    ]);
    const totals = calcAttr([], this._allAttr).sort(([a], [b]) => a - b);
    this.attrs.visible = totals.length > 0;
    this.emptyTex.visible = totals.length === 0;
    if (totals.length > 0) this.attrs.setRows({ 0: totals }, null, 0);
  }

  private showStep(): void {
    const step = nextStep(this._type, this.model.slotsOf(this._type));
    this.itemImg.visible = this.costTex.visible = step !== null;
    this.powerBtn.gray = step === null;
    if (!step) return;
    const [itemId, needed] = step.cost;
    const held = getPropCountById(itemId);
    this._costId = itemId;
    this.itemImg.skin = getIconById(itemId, true);
    this.costTex.text = `${held}/${needed}`;
    this.costTex.color = held >= needed ? ENOUGH : SHORT;
  }

  private equipHandler(): void {
    const pieces = this.model.betterPieces(this._type);
    if (pieces.length > 0) FivewalkCtrl.instance.wuxingWearEquipReq(this._type, pieces);
    else SystemNoticeManager.instance.addNotice("没有更好的灵珠", true);
  }

  private raise(): void {
    const step = nextStep(this._type, this.model.slotsOf(this._type));
    if (!step) {
      SystemNoticeManager.instance.addNotice("没有可提升的阵位", true);
      return;
    }
    const missing = step.cost[1] - getPropCountById(step.cost[0]);
    if (missing > 0) openLackPropAlert(step.cost[0], missing);
    else FivewalkCtrl.instance.wuxingUpPosLevelReq(this._type);
  }
}

const lightOf = (button: Sprite): Sprite => button.getChildByName("light") as Sprite;
