/*
 * Runs the main rune page: the player picks a slot and sees its rune, the cost of raising it and
 * the total power. Clicks pass through canSelect, which accepts only open slots with a rune; an
 * accepted choice goes through selected to refresh, which redraws the details. The page shares the
 * chosen slot with RuneModel, where the bag dialog and RuneCtrl find it. Slots count from 1, but
 * the button group and the select event count from 0.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getColorById, getIconById, getNameById } from "../common/items";
import { setFunBtnShow } from "../common/windowButtons";
import { worthOf } from "../common/worth";
import { RuneRefineCfg } from "../config/itemTables";
import { WindowManager } from "../core/WindowManager";
import { RuneCopyModel } from "../rune_copy/RuneCopyModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { RuneCtrl } from "./RuneCtrl";
import { allSlots, RuneModel } from "./RuneModel";
import type { RunePit } from "./RunePit";
import { layersOfSlots } from "./slots";
import { BAR_WINDOWS } from "./ui/parts";
import { RuneInlayViewUI } from "./ui/RuneInlayViewUI";

const [TOWER, BAG, EXCHANGE, ATTRIBUTES] = [139, 137, 24971, 510];
const SOURCE = 95;
const LAST_LIGHT = 15;
const ATTRS = 4;

/** Eleven places for runes, and what the chosen one gives. */
export class RuneInlayPanel extends RuneInlayViewUI {
  private readonly pits = new BtnGroup<RunePit>();
  /**
   * The first belongs to the upgrade button and the second to the replace button; showRune relies
   * on that order.
   */
  private readonly lights = [creatEff(null, "btnLight", LAST_LIGHT), creatEff(null, "btnLight", LAST_LIGHT)] as const;
  /**
   * Maps a slot to the tower floor that opens it. A slot that is missing here can never be
   * selected.
   */
  private layers: ReadonlyMap<number, number> = new Map();

  protected override initialize(): void {
    super.initialize();
    this.layers = layersOfSlots(RuneModel.instance.tips);
    const pits = allSlots.map((slot) => this.pit(slot));
    // Gives each pit its slot number, which it needs before its first draw.
    for (const [i, pit] of pits.entries()) pit.type = i + 1;
    this.pits.setBtns(...pits);
    this.pits.canSelectHandler = (index) => this.canSelect(index);
    for (const [i, button] of [this.upGradeBtn, this.replaceBtn].entries()) {
      const light = this.lights[i];
      light?.pos(-25, -17).scale(1.22, 1.17);
      // Hidden until showRune finds a reason, and deaf to the mouse so that clicks reach the
      // button below.
      if (light) light.mouseEnabled = light.visible = false;
      if (light) button.addChild(light);
    }
    this.compPower.setAttCallBack(() => this.showTotals());
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const open = (button: Sprite, id: number): void => {
      this.addAutoListener(button, "click", this, () => WindowManager.instance.open(id));
    };
    this.addAutoListener(dispatcher, "RUNE_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.refresh);
    // The event brings the slot that was just filled, so the page moves to it.
    this.addAutoListener(dispatcher, "RUNE_INALY_SUCCEED", this, this.selectPit);
    this.addAutoListener(this.pits, "change", this, this.selected);
    this.addAutoListener(this.upGradeBtn, "click", this, () =>
      RuneCtrl.instance.runeRefine([RuneModel.instance.pitchRune]),
    );
    this.addAutoListener(this.replaceBtn, "click", this, this.replace);
    for (const button of [this.runeCopyBtn, this.runeCopyBtn2]) open(button, TOWER);
    for (const text of [this.exchangeTxt, this.exchangeTxt2]) open(text, EXCHANGE);
    this.addAutoListener(this.noRunebtn3, "click", this, () => WindowManager.instance.openByActionId(SOURCE));
  }

  override onOpened(): void {
    super.onOpened();
    const windows = WindowManager.instance;
    setFunBtnShow([this.xqBtn, this.fjBtn, this.zlBtn], BAR_WINDOWS, this.btnFuncCon);
    this.runeCopyBtn.visible = this.runeCopyBtn2.visible = windows.canOpen(TOWER);
    this.exchangeTxt.visible = this.exchangeTxt2.visible = windows.canOpen(EXCHANGE);
    this.noRunebtn3.visible = GlobalData.getPanelIDByFuncID(SOURCE) > 0;
    for (const light of this.lights) light.play();
    // Pits otherwise redraw only on events, so they are brought up to date at each opening.
    for (const slot of allSlots) this.pit(slot).draw();
    const { isSearchFirst, firstSelect } = RuneModel.instance;
    // firstSelect comes from the last save: a worn rune that can be raised, or else the first worn
    // one.
    if (isSearchFirst) this.selectPit(firstSelect);
    else this.refresh();
  }

  protected override onCloseed(): void {
    for (const light of this.lights) light.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.pits.destroy();
    super.onDestroy();
  }

  /**
   * Finds a pit by its name in the layout, such as `runeItem_3`. The name is built at run time and
   * the type is cast, so the compiler will not notice a renamed part.
   */
  private pit(slot: number): RunePit {
    return (this as unknown as Readonly<Record<string, RunePit>>)[`runeItem_${slot}`] as RunePit;
  }

  // ---- the chosen place

  private canSelect(index: number): boolean {
    const slot = index + 1;
    // A slot opened by floor 30 is refused at 29 and open at 30.
    const isOpen = RuneCopyModel.instance.finishLv >= (this.layers.get(slot) ?? Number.POSITIVE_INFINITY);
    // Set even when the slot is empty and the selection is refused, because the player may be
    // about to fill it.
    if (isOpen) RuneModel.instance.currClickPit = slot;
    if (isOpen && (RuneModel.instance.slots.get(slot) ?? 0) > 0) return true;
    // The selection stays where it was, but the frame still moves to the touched pit.
    GlobalData.dispatcher.event("RUNE_INALY_SELECT", index);
    return false;
  }

  /**
   * Calls selected itself, so the details are redrawn even if this slot was already the chosen
   * one.
   */
  private selectPit(slot: number): void {
    this.pits.selectedIndex = slot - 1;
    this.selected();
  }

  private selected(): void {
    const { oldSelectedBtn, selectedIndex } = this.pits;
    if (oldSelectedBtn) oldSelectedBtn.frameImg.visible = false;
    GlobalData.dispatcher.event("RUNE_INALY_SELECT", selectedIndex);
    this.refresh();
  }

  /**
   * The slot on view becomes the target of the next inlay.
   */
  private replace(): void {
    const model = RuneModel.instance;
    model.currClickPit = model.pitchRune;
    WindowManager.instance.openDialog(BAG, model.pitchRune);
  }

  // ---- what it gives

  private refresh(): void {
    const model = RuneModel.instance;
    // Index 4 is slot 5; an index of -1 gives slot 0, which is no real slot.
    const slot = this.pits.selectedIndex + 1;
    const rune = model.slots.get(slot) ?? 0;
    // Stays 0 for an empty slot, so pitchRune names a slot only while there is a rune in it.
    model.pitchRune = rune > 0 ? slot : 0;
    this.detailBox.visible = rune > 0;
    this.emptyBox.visible = rune === 0;
    // Power counts the runes of all slots, not just the chosen one.
    this.compPower.setValue(worthOf(this.totals()));
    if (rune > 0) this.showRune(slot, rune);
  }

  private showRune(slot: number, rune: number): void {
    const model = RuneModel.instance;
    const row = RuneRefineCfg.instance.getCfgById(rune);
    this.runeNameTxt.text = `${getNameById(rune)} Lv.${rune % 10_000}`;
    this.runeNameTxt.color = getColorById(rune);
    AttrUtil.setAttrTxts(
      row,
      row && row.cost.length > 0 ? RuneRefineCfg.instance.getCfgById(rune + 1) : null,
      [this.attNameTxt_0, this.attNameTxt_1, this.attNameTxt_2],
      [this.attValueTxt_0, this.attValueTxt_1, this.attValueTxt_2],
      [this.proUpImg_0, this.proUpImg_1, this.proUpImg_2],
      [this.proUpTxt_0, this.proUpTxt_1, this.proUpTxt_2],
      ATTRS,
    );
    // At the highest level both default to 0, which hides the cost icon, greys the button and
    // shows the text for the top level.
    const [item = 0, needed = 0] = row?.cost ?? [];
    const held = getPropCountById(item);
    this.conIconImg.visible = item > 0;
    if (item > 0) this.conIconImg.skin = getIconById(item, true);
    this.costTxt.text = item > 0 ? `${held}/${needed}` : "已达最高等级";
    this.costTxt.color = held >= needed ? "#50ff28" : "#ff3e3e";
    this.upGradeBtn.gray = item === 0;
    this.lights[0].visible = model.canRefine(slot);
    this.lights[1].visible = this.hasBetter(slot, rune);
  }

  /**
   * Lights the replace button if an unlocked rune in the bag is worth strictly more than the worn
   * one; an equal one does not count. The whole list is searched because it is sorted by quality
   * and level, not by worth.
   */
  private hasBetter(slot: number, rune: number): boolean {
    const worth = (id: number): number => worthOf(RuneRefineCfg.instance.getCfgById(id)?.attrs);
    return RuneModel.instance
      .runesFor(slot)
      .some(([id]) => RuneModel.instance.isUnlocked(id) && worth(id) > worth(rune));
  }

  /**
   * Adds up the attributes of the worn runes, ordered by the first number of each pair. An id
   * without a row, as for an empty slot, adds nothing.
   */
  private totals(): AttrPair[] {
    return [...RuneModel.instance.slots.values()]
      .reduce((sum: AttrPair[], id) => calcAttr(sum, RuneRefineCfg.instance.getCfgById(id)?.attrs ?? []), [])
      .sort(([a], [b]) => a - b);
  }

  private showTotals(): void {
    WindowManager.instance.openDialog(ATTRIBUTES, ["灵宝属性", this.totals(), null]);
  }
}
