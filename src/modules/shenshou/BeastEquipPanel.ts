/*
 * Shows one slot of the beasts at a time. The list hands over a slot id, and updataSelect repaints
 * everything that belongs to that slot from what BeastCtrl answers, so the panel keeps no slot
 * data of its own. Server replies come back as dispatcher events: slotsChanged rebuilds the list
 * as well, slotChanged keeps its ids, and both end in updataSelect. Buttons open dialogs or pass a
 * request to BeastCtrl, without changing the display themselves. The tip about the next beast runs
 * beside this on two tweens and a timer, which onCloseed has to end.
 */
import { GlobalData } from "../../base/GlobalData";
import { Easing, Tween } from "../../engine/time/Tween";
import type { AttrPair } from "../../utils/attr/attributes";
import { BagModel } from "../bag/BagModel";
import { ruleHelp } from "../common/alerts";
import type { CustomClip } from "../common/CustomClip";
import { COLOR_GREEN, COLOR_RED, getColorByQuality, getColorNameByQuality } from "../common/colours";
import { creatEff } from "../common/creatEff";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { bigNumToString, numToUpperCase } from "../common/numbers";
import { getBgByQuality } from "../common/qualityPictures";
import { DataCfg } from "../config/DataCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CustomList } from "../widgets/CustomList";
import { ItemGroup } from "../widgets/ItemGroup";
import { BeastAttriItem } from "./BeastAttriItem";
import { BeastCtrl } from "./BeastCtrl";
import { BeastModel } from "./BeastModel";
import { BeastSlotItem } from "./BeastSlotItem";
import { beastPicture } from "./beastPicture";
import { beastOf, PARTS } from "./beastRules";
import type { BeastSlot } from "./messages";
import { BeastEquipViewUI } from "./ui/BeastEquipViewUI";
import type { PartCell } from "./ui/BeastSlotEquipItemUI";

const AWAKENING_FUNCTION = 91030;
const [ROSTER, REPLACEMENT, AWAKENING, MISSING_ITEM] = [732, 733, 734, 106];
const [BAG, BEAST_TAB] = [900801, 4];
const RULES = 20911;
const LAST_LIGHT = 15;

/**
 * The name sits at 12 while a line of text goes with it, and at 38 when that text is empty.
 */
const [TIP_NAME_Y, TIP_NAME_ALONE_Y] = [12, 38];
/**
 * All in milliseconds: the tip waits 500, grows for 1000, stays for 5000 and shrinks for 200, so
 * an undisturbed one is gone about 6700 after the slot was chosen.
 */
const POP = { delay: 500, ms: 1000, stay: 5000, shrink: 200 } as const;

/** The slots of the beasts: who fights in each, what he wears, and what comes next. */
export class BeastEquipPanel extends BeastEquipViewUI {
  /**
   * The rows are bare slot ids, so the selected data is itself the id that the rest of the panel
   * works with.
   */
  private readonly _list = CustomList.create("v", 6, 6, 130, 648, BeastSlotItem, 10) as CustomList<number>;
  private readonly attri_list = CustomList.create("v", 0, 0, 620, 144, BeastAttriItem) as CustomList<AttrPair>;
  private readonly _equipList = new ItemGroup<PartCell>();
  private readonly _btnClipUpgrade = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly _btnClipEquip = creatEff(null, "btnLight", LAST_LIGHT);
  private _beastEffect: CustomClip | null = null;
  private _showTipTween: Tween | null = null;
  private _hideTipTween: Tween | null = null;
  /** The slot that the tip box has told of. */
  private curSelectSlotId = 0;

  private get slotId(): number {
    // Without a selection this is 0, which the panel passes on like an id, so lookups by it have
    // to cope with a slot that does not exist.
    return this._list.selectedData ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this._list.selectEnable = true;
    this.listBox.addChild(this._list);
    this.attri_list.hCount = 2;
    this.attri_list.spaceX = 10;
    this.attri_list.spaceY = 4;
    this.attri_list.fadeInTween = false;
    this.attriBox.addChild(this.attri_list);
    const cells = [this.item1, this.item2, this.item3, this.item4];
    // Cell i stands for PARTS[i]. updataSelect maps PARTS in the same order to fill the cells, so
    // both must keep that order or pieces show under the wrong part.
    for (const [i, cell] of cells.entries()) cell.slotPart = PARTS[i] ?? 0;
    this._equipList.setBtns(...cells);
    for (const [clip, button] of [
      [this._btnClipUpgrade, this.autoUpgradeBtn],
      [this._btnClipEquip, this.autoEquipBtn],
    ] as const) {
      clip.pos(-2, -9);
      // The glow lies on top of its button; with the mouse disabled it does not take the clicks
      // meant for the button. It stays hidden until checkRedPoint switches it on.
      clip.mouseEnabled = clip.visible = false;
      button.addChild(clip);
    }
    this.compPower.setShowBtnAtt(false);
    this.costItem.boxVisible = false;
    for (const [html, size] of [
      [this.costHtml, 24],
      [this.tipHtml, 22],
    ] as const) {
      html.style.fontSize = size;
      html.style.align = "center";
    }
    this.costHtml.color = "#ffffff";
    this.tipHtml.color = "#744627";
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // These two replies can change how many slots there are, so the list, the counter and the
    // button for adding a slot are refreshed too.
    for (const event of ["DIVINE_BEAST_INFO_REQLY", "DIVINE_BEAST_ADD_MAX_REQLY"] as const) {
      this.addAutoListener(dispatcher, event, this, this.slotsChanged);
    }
    // These replies change what is inside a slot, not which slots exist.
    for (const event of [
      "DIVINE_BEAST_EQUIP_WEAR_REQLY",
      "DIVINE_BEAST_EQUIP_ALL_WEAR_REQLY",
      "DIVINE_BEAST_STRENGTHEN_REQLY",
      "DIVINE_BEAST_ACTIVE_REQLY",
      "DIVINE_BEAST_ON_REQLY",
    ] as const) {
      this.addAutoListener(dispatcher, event, this, this.slotChanged);
    }
    this.addAutoListener(dispatcher, "RED_POINT", this, this.checkRedPoint);
    // A change in the bag matters here for the amount held, so the cost alone is redrawn.
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.showCost);
    this.addAutoListener(this._list, "select", this, this.updataSelect);
    this.addAutoListener(this._equipList, "change", this, this.openReplacement);
    this.addAutoListener(this.beastBox, "click", this, this.openDialog, [ROSTER]);
    this.addAutoListener(this.juexingBtn, "click", this, this.openDialog, [AWAKENING]);
    this.addAutoListener(this.autoUpgradeBtn, "click", this, this.onAutoUpgradeBtnClick);
    this.addAutoListener(this.autoEquipBtn, "click", this, () => BeastCtrl.instance.wearAll(this.slotId));
    for (const button of [this.addSlotBtn, this.openSlotBtn]) {
      this.addAutoListener(button, "click", this, () => BeastCtrl.instance.askAddBeastSlot());
    }
    this.addAutoListener(this.bagBtn, "click", this, () => openIfBuilt(BAG, BEAST_TAB));
    this.addAutoListener(this.btnHelp, "click", this, () => ruleHelp(RULES));
    this.addAutoRegisteRedPoint(this.addSlotRP, ["greatBeastEquipRP$5"]);
    this.addAutoRegisteRedPoint(this.bagRedDot, ["forgeGreatBeastRP", "resolveRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.updataView();
    // The list must have its rows before one is selected. Ids count from 1 and indexes from 0: a
    // first red slot of 3 selects index 2, and 0 is held at index 0 by the maximum. This relies on
    // the rows of beast_position standing in the order of their ids.
    this._list.selectedIndex = Math.max(0, BeastCtrl.instance.getBeastFirstRedSlotID() - 1);
  }

  protected override onCloseed(): void {
    for (const clip of [this._btnClipUpgrade, this._btnClipEquip]) setGlow(clip, false);
    this._showTipTween?.stop();
    this._hideTipTween?.stop();
    // With the tweens dropped, popTip and hideTip build new ones after the next opening.
    this._showTipTween = this._hideTipTween = null;
    this.clearTimer(this, this.hideTip);
    // Back at 0, the next selection counts as a change, so the tip pops up again even for the same
    // slot.
    this.curSelectSlotId = 0;
    this._beastEffect?.destroy();
    this._beastEffect = null;
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this._equipList.destroy();
    super.onDestroy();
  }

  // ---- all slots

  private updataView(): void {
    const ids = DataCfg.rows("beast_position").map(({ id }) => id);
    this._list.datas = ids;
    // The left number counts the slots the server has told of, the right one all slots in the
    // table. Before the server has told, the left one is 0.
    this.slotNumTxt.text = `${BeastModel.instance.beastSlotList?.length ?? 0}/${ids.length}`;
    this.juexingBtn.visible = FuncOpenModel.instance.getFuncIsOpen(AWAKENING_FUNCTION);
    this.addSlotBtn.visible = BeastCtrl.instance.getLockBeastSlotID() > 0;
  }

  private slotsChanged(): void {
    this.updataView();
    this.updataSelect();
  }

  private slotChanged(): void {
    // The rows hold ids only, which a reply about one slot does not change, so the same array is
    // assigned again instead of being read from the table anew.
    this._list.datas = this._list.datas;
    this.updataSelect();
  }

  // ---- the chosen slot

  private updataSelect(): void {
    const { slotId } = this;
    this.checkRedPoint();
    // The tip pops up for a newly chosen slot only. A reply that repaints the same slot updates
    // its text but does not start the animation over.
    if (slotId !== this.curSelectSlotId) {
      this.curSelectSlotId = slotId;
      this.popTip();
    }
    const slot = BeastCtrl.instance.getBeastSlotByID(slotId);
    // The third field of a slot is the id of the beast deployed there, with 0 for none. A locked
    // slot has no record at all, so three states follow: locked, open but without a beast, and
    // with a beast.
    const beast = beastOf(slot?.[2] ?? 0);
    this.showNextTip(slot);
    this.attriBox.visible = this.compPower.visible = !!slot;
    this.emptyBox.visible = !slot;
    this.autoUpgradeBtn.visible = this.autoEquipBtn.visible = !!slot;
    this.showWayToSlot(slotId, !slot);
    this.beastImg.visible = this.effectBox.visible = !!beast;
    this.summonBox.visible = !!slot && !beast;
    // Each cell gets the slot id and the record of its part, or null if the slot has no such
    // record.
    this._equipList.datas = PARTS.map((part) => [slotId, slot?.[1].find(([id]) => id === part) ?? null]);
    this.compPower.setValue(slot?.[3] ?? 0);
    this.attri_list.datas = BeastCtrl.instance.getBeastSlotTotalAttr(slotId);
    if (beast) {
      this.beastImg.skin = beastPicture(beast.img);
      // The effect is made when the first beast is shown and then reused for other slots. Without
      // a beast it is merely stopped, and onCloseed destroys it.
      this._beastEffect ??= creatBeastEffect();
      this.effectBox.addChild(this._beastEffect);
      this._beastEffect.play();
    } else this._beastEffect?.stop();
    this.showCost();
  }

  /** Slots are bought one after the other; some come with a rebirth. */
  private showWayToSlot(slotId: number, isLocked: boolean): void {
    const { eraLimit = 0 } = DataCfg.getCfgById("beast_position", slotId) ?? {};
    // A limit of 0 means that the slot can be bought, so the button shows while it is locked. With
    // a limit above 0 there is no button, and the hint names the rebirth that opens the slot.
    this.openSlotBtn.visible = isLocked && eraLimit === 0;
    this.openHintTxt.text = eraLimit > 0 ? `${numToUpperCase(eraLimit)}转后自动开启` : "消耗御兽令即可增加上阵位";
  }

  private checkRedPoint(): void {
    const { slotId } = this;
    const ctrl = BeastCtrl.instance;
    // The test is whether the slot has an entry, whatever its value. In beastBattleRedData the
    // value is a beast id, which the roster dialog reads.
    this.upgradeRedDot.visible = slotId in ctrl.beastEquipUpgradeRedData;
    setGlow(this._btnClipUpgrade, this.upgradeRedDot.visible);
    setGlow(this._btnClipEquip, slotId in ctrl.beastEquipWearRedData);
    this.beastRedDot.visible = slotId in ctrl.beastBattleRedData;
    this.juexingRedDot.visible = slotId in ctrl.beastJuexingRedData;
  }

  private openReplacement(): void {
    const [slotId, part] = this._equipList.selectedData ?? [];
    // In a locked slot the cells carry null instead of a part record, so a click there opens
    // nothing.
    if (slotId && part) WindowManager.instance.openDialog(REPLACEMENT, [slotId, part[0]]);
  }

  private openDialog(dialogId: number): void {
    WindowManager.instance.openDialog(dialogId, [this.slotId]);
  }

  // ---- strengthening

  /** What the next strengthening of the slot costs. */
  private get cost(): readonly [itemId: number, count: number] | undefined {
    // BeastCtrl picks the part to be strengthened next, together with its level. If it finds none
    // there is no cost, and showCost hides the whole box.
    const [level, part] = BeastCtrl.instance.searchUpgradeEquip(this.slotId) ?? [];
    if (level === undefined || part === undefined) return undefined;
    return BeastCtrl.instance.getBeastLevelCfg(part, level)?.cost[0];
  }

  private showCost(): void {
    const { cost } = this;
    this.costBox.visible = !!cost;
    if (!cost) return;
    const [itemId, needed] = cost;
    const held = BagModel.instance.getItemCountById(itemId);
    this.costItem.dataSource = [itemId, 0, 0, null];
    const count = formatHtmlStrByColor(held >= needed ? COLOR_GREEN : COLOR_RED, bigNumToString(held));
    this.costHtml.innerHTML = `${count}/${bigNumToString(needed)}`;
  }

  private onAutoUpgradeBtnClick(): void {
    const { slotId, cost } = this;
    // No part to strengthen is checked first, because it also leaves the cost undefined and would
    // otherwise look like a step that lacks nothing.
    if (!BeastCtrl.instance.searchUpgradeEquip(slotId)) {
      SystemNoticeManager.instance.addNotice("穿戴神兽装备后可强化", true);
      return;
    }
    // With a cost of 100 and 80 held, 20 are missing and the dialog is opened for those 20. With
    // 120 held the result is -20, so the request goes out.
    const missing = cost ? cost[1] - BagModel.instance.getItemCountById(cost[0]) : 0;
    if (cost && missing > 0) WindowManager.instance.openDialog(MISSING_ITEM, [cost[0], missing, false]);
    else BeastCtrl.instance.strengthen(slotId);
  }

  // ---- the next beast

  private showNextTip(slot: BeastSlot | null): void {
    const ctrl = BeastCtrl.instance;
    const deployed = slot?.[2] ?? 0;
    // A slot with a beast looks to the one after it; an empty or locked slot starts from the
    // lowest beast. If nothing follows, the tip box is hidden.
    const next = beastOf(deployed > 0 ? ctrl.getNextBeastID(deployed) : ctrl.minBeastID);
    this.miniWinBox.visible = !!next;
    if (!next) return;
    this.tipQualityImg.skin = getBgByQuality(next.quality);
    this.tipIconImg.skin = beastPicture(next.img);
    this.gradeItem.showEffectLv(next.quality);
    const [passes, lack] = ctrl.checkBeastBattleLackEquip(next.beastId, slot?.[1] ?? []);
    const text = passes
      ? `${formatHtmlStrByColor(getColorByQuality(next.quality), next.name)}可上阵！`
      : lackText(lack);
    this.tipHtml.innerHTML = text;
    this.tipNameTxt.text = `下一神兽：${next.name}`;
    // The text is empty when the beast does not pass and yet no piece is listed as lacking; the
    // name then stands alone.
    this.tipNameTxt.y = text ? TIP_NAME_Y : TIP_NAME_ALONE_Y;
  }

  private popTip(): void {
    // Both tweens and the timer act on the same box. Left running, an older one could shrink the
    // tip while the new one grows it.
    this._showTipTween?.stop();
    this._hideTipTween?.stop();
    this.clearTimer(this, this.hideTip);
    this.miniWinBox.scale(0);
    // The tween is built once per opening and started again for each slot. Only when it completes
    // is the timer for hiding set, so a stopped one leaves no timer behind.
    this._showTipTween ??= new Tween(this.miniWinBox)
      .to({ scaleX: 1, scaleY: 1 }, POP.ms)
      .delay(POP.delay)
      .easing(Easing.Elastic.Out)
      .onComplete(() => this.timerOnce(POP.stay, this, this.hideTip));
    this._showTipTween.start();
  }

  private hideTip(): void {
    this._hideTipTween?.stop();
    // Shrinking begins from full size, wherever the growing had got to.
    this.miniWinBox.scale(1);
    this._hideTipTween ??= new Tween(this.miniWinBox).to({ scaleX: 0, scaleY: 0 }, POP.shrink);
    this._hideTipTween.start();
  }
}

function creatBeastEffect(): CustomClip {
  const effect = creatEff(null, "TherionBattle", Number.POSITIVE_INFINITY);
  effect.pos(-245, -235);
  effect.mouseEnabled = false;
  return effect;
}

function setGlow(clip: CustomClip, isOn: boolean): void {
  clip.visible = isOn;
  if (isOn) clip.play();
  else clip.stop();
}

/** What is still to be worn, the same pieces counted together. */
function lackText(lack: readonly string[]): string {
  // A Map keeps the order of insertion, so the groups appear in the order in which their pieces
  // are first met.
  const counts = new Map<string, number>();
  for (const piece of lack) counts.set(piece, (counts.get(piece) ?? 0) + 1);
  const groups = [...counts].map(([piece, count]) => {
    // A piece is written as quality&star. For "5&2", "5&2" and "4&0" the result names two pieces
    // of quality 5 with 2 stars, then one of quality 4, where star 0 gives the colour alone.
    const [quality = 0, star = 0] = piece.split("&").map(Number);
    const words = getColorNameByQuality(quality) + (star === 0 ? "色" : `${star}星`);
    return `${count}件${formatHtmlStrByColor(getColorByQuality(quality), words)}`;
  });
  return groups.length > 0 ? `再穿戴${groups.join("及")}可上阵` : "";
}
