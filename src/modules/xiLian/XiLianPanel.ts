/*
 * Runs the refining screen: the player picks a part, opens or locks its slots, may add a material
 * or gold, and rolls. Clicks end in XiLianCtrl, which sends a request; when the server answers,
 * XiLianModel fires XI_LIAN_INFO_UPDATE and update draws the screen anew from the model. What the
 * panel holds itself is the choice for the next roll (material, usesGold) and the part it was made
 * for, shownPart.
 */
import { GlobalData } from "../../base/GlobalData";
import { Image } from "../../engine/ui/Image";
import { openLackPropAlert } from "../bag/BagUtil";
import { rebirthText } from "../born/BornModel";
import { alert, ruleHelp } from "../common/alerts";
import { COLOR_RED } from "../common/colours";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { gotoVip } from "../common/vip";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOUND_INGOT } from "../player/currencies";
import { MasterFrame } from "../stone/MasterFrame";
import { vipFacts } from "../vip/facts";
import { PARTS, type PartFace } from "../widgets/EquipParts";
import { placeOfPart } from "../widgets/ui/EquipPartsUI";
import {
  countLocks,
  countOpen,
  eraOf,
  ingotsFor,
  LAST_SLOT,
  type Material,
  materials,
  materialsFor,
  openingCost,
  REFINING_STONE,
  stonesFor,
  svipOfLastSlot,
} from "./rules";
import { XiLianViewUI } from "./ui/XiLianViewUI";
import { XiLianCtrl } from "./XiLianCtrl";
import { XiLianModel } from "./XiLianModel";

const REFINING_MASTER = 3;
const RULES = 901002;
const LAST_LIGHT = 15;
/** Questions that the player can decide not to be asked again. */
const [ASK_LOSS, ASK_OPENING] = [1, 3];
const [ORANGE, RED, GOLD, SHORT] = ["#EA8706", "#FF3E3E", "#e4c54b", "#FF3E3E"];
/** What each material makes sure of. */
const SURE = { 1: ["红色及以上", RED], 2: ["金色", GOLD] } as const;
/**
 * Material 0 means none, so it has no entry here.
 */
const kinds = [1, 2] as const;

const PIP = 14;
/**
 * Leaves 3 between marks; five of them span 4 × 17 + 14 = 82.
 */
const PIP_STEP = 17;

/** Gives each part of the body attributes by chance; those that the player locks stay. */
export class XiLianPanel extends XiLianViewUI {
  private readonly glow = creatEff(null, "btnLight", LAST_LIGHT);
  /**
   * The marks of a part are made once and then reused by each redraw.
   */
  private readonly pips = new Map<number, readonly Image[]>();
  private master: MasterFrame | null = null;
  private material: Material = 0;
  /**
   * Excludes a material: choosing one clears this, and the gold button is hidden while one is
   * chosen.
   */
  private usesGold = false;
  /**
   * The part that the present choice belongs to; 0 before any choice.
   */
  private shownPart = 0;

  private get model(): XiLianModel {
    return XiLianModel.instance;
  }

  /**
   * 0 while no part is selected, which the handlers check before they act.
   */
  private get part(): number {
    return this.parts.selected;
  }

  private get locks(): number {
    return countLocks(this.model.slotsOf(this.part));
  }

  /**
   * The order is the slot number that goes to the server, from 0 to 4.
   */
  private get slots() {
    return [this.slot_0, this.slot_1, this.slot_2, this.slot_3, this.slot_4];
  }

  protected override initialize(): void {
    super.initialize();
    const { masterBg: frame, masterTxt: title, progressBar: bar, masterNumTxt: value, redImg: dot } = this;
    this.master = new MasterFrame({ frame, title, bar, value, dot }, REFINING_MASTER);
    this.glow.pos(0, -9).scale(1.08, 1);
    this.glow.mouseEnabled = false;
    this.xiLianBtn.addChild(this.glow);
    this.compPower.setShowBtnAtt(false);
    this.parts.centreItem.pos(310, 98).scale(1, 1);
    this.parts.faceOf = (part) => this.faceOf(part);
    // Empty for a part that the player's rebirth level already reaches.
    this.parts.closedText = (part) => (this.model.isOpen(part) ? "" : `${rebirthText(eraOf(part), "重")}开启`);
    this.parts.refused = (part) =>
      SystemNoticeManager.instance.addNotice(`转生达到${rebirthText(eraOf(part), "重")}开启`, true);
    for (const kind of kinds) this.describe(kind);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "XI_LIAN_INFO_UPDATE", this, this.update);
    this.addAutoListener(dispatcher, "PLAYER_BORN_LEV", this, this.updateEra);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateLater);
    this.addAutoListener(this.parts, "change", this, this.partChosen);
    for (const [place, view] of this.slots.entries()) {
      this.addAutoListener(view.openBtn, "click", this, this.openSlotHandler, [place]);
      this.addAutoListener(view.lockBtn, "click", this, this.lock, [place]);
    }
    this.addAutoListener(this.xiLianBtn, "click", this, this.xiLianHandler);
    this.addAutoListener(this.useGoldBtn, "click", this, this.useGoldHandler);
    this.addAutoListener(this.addMatBtn, "click", this, this.showMaterials, [true]);
    this.addAutoListener(this.matItem2, "click", this, this.showMaterials, [true]);
    this.addAutoListener(this.closeBoxBtn, "click", this, this.showMaterials, [false]);
    this.addAutoListener(this.takeOffBtn, "click", this, this.chooseMaterial, [0]);
    this.addAutoListener(this.matSelectItem1, "click", this, this.chooseMaterial, [1]);
    this.addAutoListener(this.matSelectItem2, "click", this, this.chooseMaterial, [2]);
    this.addAutoListener(this.helpBtn, "click", this, ruleHelp, [RULES]);
  }

  /**
   * Each opening starts with no material and no gold; chooseMaterial also draws the screen.
   */
  override onOpened(): void {
    super.onOpened();
    this.chooseMaterial(0);
  }

  private updateLater(): void {
    this.callLater(this.update);
  }

  /**
   * A new rebirth level can open further parts, so the equipment is shown again and not just the
   * slots.
   */
  private updateEra(): void {
    this.parts.showEquips();
  }

  private faceOf(part: number): PartFace {
    return { text: "", hasDot: this.model.hasTask(part) };
  }

  /** What was chosen for a part stays until another part is chosen. */
  private partChosen(): void {
    if (this.part === this.shownPart) this.update();
    else this.chooseMaterial(0);
  }

  /**
   * Draws everything from the model, so it can run at any time, even before the server has spoken:
   * free rolls and power then count as 0 and all slots as closed.
   */
  update(): void {
    const slots = this.model.slotsOf(this.part);
    const isFree = this.model.hasFreeOpening(this.part);
    this.parts.refresh();
    this.master?.show();
    this.compPower.setValue(this.model.fight);
    for (const [place, view] of this.slots.entries()) {
      // Has to be read before show overwrites it: the flash depends on the text having changed, so
      // locked slots that keep their attribute stay still.
      const before = view.attrTxt.text;
      view.show(place, slots[place] ?? null, isFree);
      if (this.model.playXilianEff && view.attrTxt.text !== before) view.flash();
    }
    // Cleared after the loop, so that all changed slots can flash in this drawing and later
    // redraws don't repeat it.
    this.model.playXilianEff = false;
    this.showGrades();
    const freeRolls = this.model.xiLianInfo?.[0] ?? 0;
    this.xiLianBtn.label = freeRolls > 0 ? `免费洗炼（${freeRolls}）` : "洗炼";
    this.stoneItem.setCost([REFINING_STONE, stonesFor(this.locks)]);
    this.showMaterial();
    // A part with no open slot glows without stones too, because the same button opens its free
    // first slot.
    const canRoll = this.part > 0 && (isFree || this.hasStones);
    this.glow.visible = canRoll;
    if (canRoll) this.glow.play();
    else this.glow.stop();
  }

  /**
   * A free roll counts as having the stones.
   */
  private get hasStones(): boolean {
    return (this.model.xiLianInfo?.[0] ?? 0) > 0 || getPropCountById(REFINING_STONE) >= stonesFor(this.locks);
  }

  /** Under each piece a mark for every attribute, in the colour of its grade. */
  private showGrades(): void {
    for (const part of PARTS) {
      // Closed slots and slots without a grade drop out, and the rest move up. Grades 5, closed,
      // 0, 3, closed give [5, 3], so two marks show and three are hidden.
      const grades = this.parts.parts.includes(part)
        ? this.model.slotsOf(part).flatMap((slot) => (slot && slot[2] > 0 ? [slot[2]] : []))
        : [];
      for (const [i, pip] of this.pipsOf(part).entries()) {
        const grade = grades[i];
        pip.visible = grade !== undefined;
        if (grade !== undefined) pip.skin = `xiLian/icon_pinzhi_${grade}.png`;
      }
    }
  }

  private pipsOf(part: number): readonly Image[] {
    let pips = this.pips.get(part);
    if (pips) return pips;
    // The marks are children of the parts widget, so these coordinates fit without conversion. For
    // part 7, placeOfPart gives 592, 124; its third mark stands at 592 + 10 + 34 = 636 and 124 +
    // 78 = 202.
    const { x, y } = placeOfPart(part);
    pips = this.slots.map((_, i) => {
      const pip = new Image();
      pip.size(PIP, PIP).pos(x + 10 + PIP_STEP * i, y + 78);
      // Keeps the mark from catching clicks meant for the piece beneath.
      pip.mouseEnabled = false;
      return this.parts.addChild(pip);
    });
    this.pips.set(part, pips);
    return pips;
  }

  // ---- slots

  private openSlotHandler(place: number): void {
    if (!this.part || !this.model.xiLianInfo) return;
    // While nothing is open, a click on whichever slot opens the first one, as that is the free
    // one.
    if (this.model.hasFreeOpening(this.part)) this.openSlot(0);
    else if (place === LAST_SLOT) this.openLastSlot();
    else {
      const cost = openingCost(place);
      // A slot without a positive price is not offered.
      if (cost <= 0) return;
      const ingot = `<img src='${getIconById(BOUND_INGOT, true)}' style='width:40px;height:40px'/>`;
      alert(
        "提示",
        `是否花费${ingot}${cost}开启该洗炼槽位？`,
        [() => this.openSlot(place)],
        [],
        true,
        null,
        ASK_OPENING,
      );
    }
  }

  private openLastSlot(): void {
    const needed = svipOfLastSlot();
    // The last slot depends on the SVIP level: a player who has it is asked to confirm, another is
    // offered the way to the VIP screen.
    if (vipFacts.vipLevel() >= needed) {
      const content = "您已达到第五槽位开启所需的SVIP等级，是否开启槽位？";
      alert("提示", content, [() => this.openSlot(LAST_SLOT)], [], true, null, ASK_OPENING);
    } else {
      const level = formatHtmlStrByColor(RED, needed);
      alert("提示", `达到SVIP${level}即可开启第五槽位，是否前往提升SVIP等级？`, [gotoVip], []);
    }
  }

  private openSlot(place: number): void {
    // Part and cost are fixed before the currency question, so a later change of selection can't
    // redirect the request.
    const { part } = this;
    const cost = this.model.hasFreeOpening(part) ? 0 : openingCost(place);
    useCurrencyConfirm(BOUND_INGOT, cost, () => XiLianCtrl.instance.openXilian(part, place));
  }

  /**
   * Asks for the opposite of the present lock. The model isn't touched: the lock changes on screen
   * once the server reports it. A closed slot is null and is ignored.
   */
  private lock(place: number): void {
    const slot = this.model.slotsOf(this.part)[place];
    if (slot) XiLianCtrl.instance.lockXilian(!slot[3], this.part, place);
  }

  // ---- what makes sure of a good attribute

  private describe(kind: 1 | 2): void {
    // Filled once at initialization, since name, icon and promised quality don't depend on the
    // part.
    const view = kind === 1 ? this.matSelectItem1 : this.matSelectItem2;
    const { itemId } = materials[kind];
    const [quality, colour] = SURE[kind];
    view.item.needTip = false;
    view.item.dataSource = [itemId, 1, 0, null];
    view.nameTxt.text = getNameById(itemId);
    view.nameTxt.color = getColorById(itemId);
    view.qualityTxt.text = quality;
    view.qualityTxt.color = colour;
  }

  private showMaterials(isShown: boolean): void {
    this.selectMatBox.visible = isShown;
  }

  /**
   * Also the way to reset: 0 takes the material off. Gold is dropped in either case, and the part
   * is noted so that partChosen can tell a repeated selection from a new one. The fields are set
   * before update, which draws from them.
   */
  private chooseMaterial(material: Material): void {
    this.material = material;
    this.usesGold = false;
    this.shownPart = this.part;
    this.showMaterials(false);
    this.update();
  }

  private showMaterial(): void {
    const { material, locks } = this;
    const hasMaterial = material !== 0;
    // Material and gold take turns: with a material chosen, its item and the button to take it off
    // replace the two ways to choose.
    this.addMatBtn.visible = this.useGoldBtn.visible = !hasMaterial;
    this.matItem2.visible = this.takeOffBtn.visible = hasMaterial;
    this.useGoldBtn.selected = this.usesGold;
    if (material === 0) {
      const quality = formatHtmlStrByColor(ORANGE, "橙色及以上");
      this.write(`消耗${ingotsFor(locks)}绑钻必出一条${quality}属性`);
      return;
    }
    const { itemId } = materials[material];
    // The amount needed depends on the number of locks, so it is worked out again at each redraw.
    const [held, needed] = [getPropCountById(itemId), materialsFor(material, locks)];
    this.matItem2.needTip = false;
    this.matItem2.dataSource = [itemId, held, 0, null];
    this.matItem2.setNum(`${held}/${needed}`, held >= needed ? "#FFFFFF" : SHORT);
    const [quality, colour] = SURE[material];
    this.write(`消耗${material === 1 ? "极品" : "完美"}洗炼石必出一条${formatHtmlStrByColor(colour, quality)}属性`);
  }

  private write(html: string): void {
    this.goldTxt.innerHTML = `<span style='font-size:22px;color:#b8bfc9'>${html}</span>`;
  }

  private useGoldHandler(): void {
    if (this.usesGold) this.setGold(false);
    else {
      // The box has ticked itself: whether it may stay so is decided here.
      this.useGoldBtn.selected = false;
      // Confirming only ticks the box; the choice reaches the server as a flag of the roll.
      useCurrencyConfirm(BOUND_INGOT, ingotsFor(this.locks), () => this.setGold(true));
    }
  }

  private setGold(isUsed: boolean): void {
    // The field and the box change together, so what is sent matches what is shown.
    this.usesGold = this.useGoldBtn.selected = isUsed;
  }

  // ---- the roll

  private xiLianHandler(): void {
    const { part, material, locks } = this;
    if (!part) return;
    const slots = this.model.slotsOf(part);
    // Has to come before the check for locks: with nothing open both counts are 0, and the player
    // would be told that all attributes are locked.
    if (countOpen(slots) === 0) {
      const free = formatHtmlStrByColor("#168a17", "免费开启");
      alert("提示", `第一条洗炼槽位${free}，是否确定开启？`, [() => this.openSlot(0)], []);
      return;
    }
    // Every open slot is locked, so a roll could change nothing.
    if (countOpen(slots) === locks) {
      SystemNoticeManager.instance.addNotice("所有属性均已锁定，无需洗炼", true);
      return;
    }
    if (!this.hasStones) {
      // No free roll is left at this point, so the shortage is simply stones needed minus stones
      // held.
      openLackPropAlert(REFINING_STONE, stonesFor(locks) - getPropCountById(REFINING_STONE));
      return;
    }
    if (material !== 0) {
      // Zero or less means that the bag holds enough.
      const missing = materialsFor(material, locks) - getPropCountById(materials[material].itemId);
      if (missing > 0) {
        openLackPropAlert(materials[material].itemId, missing);
        return;
      }
    }
    // Part and material are those at the time of the click, even if the question below is answered
    // later; usesGold is read when the roll is sent.
    const roll = (): void => XiLianCtrl.instance.equipXilian(part, this.usesGold, material);
    // Without an unlocked high attribute there is nothing to warn about, and the roll goes out at
    // once.
    if (!this.model.risksHighGrade(part)) {
      roll();
      return;
    }
    const loss = formatHtmlStrByColor(COLOR_RED, "高级属性没有上锁");
    alert("提示", `您有${loss}，新属性将替换该属性，是否继续洗炼？`, [roll], [], true, null, ASK_LOSS);
  }
}
