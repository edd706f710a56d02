/*
 * Shows the player's role and keeps it current. On opening, everything is filled from PlayerModel;
 * after that, dispatcher events refresh the piece they concern. BagModel's getBestEquipDic, keyed
 * by part, decides the dots, the slots' tips, the light on the equip button and what a click puts
 * on. The growth buttons are driven by growthEntries, whose keys are also the names of the buttons
 * on this panel.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { BagCtrl } from "../bag/BagCtrl";
import { BagModel } from "../bag/BagModel";
import { AttrUtil } from "../common/AttrUtil";
import { showAttrGroups } from "../common/attrGroups";
import { creatEff } from "../common/creatEff";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { rankFacts } from "../main/rankFacts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { dressAsPlayer } from "../widgets/dress";
import { type GrowthEntry, growthEntries, isEntryShown, openEntry } from "./growthEntries";
import type { ItemRecord } from "./messages";
import { PlayerModel } from "./PlayerModel";
import { isPartMissing, showWayToPart } from "./rareParts";
import { PlayerViewUI } from "./ui/PlayerViewUI";

/**
 * Parts count from 1, while the arrays of images below count from 0, so index i there belongs to
 * part i + 1.
 */
const PARTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
const ROWS = 5;
/**
 * Indices in the panel's child list: the avatar goes in low, the slots well after it.
 */
const MODEL_PLACE = 4;
const SLOT_PLACE = 20;

const EQUIP_GUIDE = 4;
const LAST_LIGHT = 15;
/** The light is made for smaller buttons. */
const LIGHT_STRETCH = 240 / 204;
const ATTRIBUTE_GROUPS = [501, 502, 503, 504];
const ATTRIBUTES_HEIGHT = 1056;

const WEALTH = 900810;
const ENTRY_STEP = 96;
const ENTRY_GAP = 8;

const names = Object.keys(growthEntries) as (keyof typeof growthEntries)[];

/** The player's role: what it looks like, wears and can do, and the ways to make it stronger. */
export class PlayerPanel extends PlayerViewUI {
  /**
   * By part. A slot is made when its part first wears something, and stays here while it is off
   * display.
   */
  private readonly slots = new Map<number, BaseItem>();
  private readonly model = AvatarClip.create(1560, 1560, 850);
  private readonly btnLight = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.compPower.setAttCallBack(() => this.attrHandler());
    this.btnLight.pos(238, 765).scale(LIGHT_STRETCH, 1);
    // The light takes no clicks of its own and stays hidden until updateBag finds something
    // better.
    this.btnLight.visible = this.btnLight.mouseEnabled = false;
    this.addChild(this.btnLight);
    this.addChildAt(this.model, MODEL_PLACE);
    this.model.pos(368, 860);
    this.model.avatarScale = 1.2;
    this.model.avatarY = -150;
    this.model.mouseEnabled = false;
    this.regGuideSpr(EQUIP_GUIDE, this.equipBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.equipBtn, "click", this, this.equipHandler);
    this.addAutoListener(this.nextBtn, "click", this, this.nextHandler);
    this.addAutoListener(this.preBtn, "click", this, this.preHandler);
    this.addAutoListener(this.WealthBtn, "click", this, this.wealthBtnClick);
    // The index is turned into a part number, so part1 calls wearPart(1).
    for (const [i, part] of this.emptyParts.entries()) {
      this.addAutoListener(part, "click", this, this.wearPart, [i + 1]);
    }
    // Here the index itself is the type, from 0 to 2, as isPartMissing and showWayToPart take it.
    for (const [type, button] of this.hints.entries()) {
      this.addAutoListener(button, "click", this, this.addTipsBtnHandler, [type]);
    }
    for (const name of names) this.addAutoListener(this[name], "click", this, openEntry, [growthEntries[name]]);
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PLAYER_EQUIPS_INITED", this, this.showEquips);
    // The event's part and equipment become the arguments of setEquip.
    this.addAutoListener(dispatcher, "PLAYER_WEAR_EQUIP", this, this.setEquip);
    this.addAutoListener(dispatcher, "PLAYER_WEAR_EQUIPS", this, this.wearEquips);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_LEVEL", this, this.showName);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_FIGHT", this, this.updateFight);
    this.addAutoListener(dispatcher, "BAG_DATA_GOT", this, this.updateBag);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateBag);
    this.addAutoListener(dispatcher, "FIGHT_TALISMAN_UPDATE", this, this.showOwned);
    this.addAutoListener(dispatcher, "GLOVES_INFO_UPDATE", this, this.updateGlovesInfo);
    this.addAutoListener(dispatcher, "PLAYER_TOTAL_ATTR_UPDATE", this, this.showAddTipsBtn);
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.showOwned);
    this.addAutoRegisteRedPoint(this.fwDotImg, ["runeRP", "rune_dazaoRP", "rune_baoxiaRP"]);
    this.addAutoRegisteRedPoint(this.suitRP, ["elevenequipsuitRP"]);
    this.addAutoRegisteRedPoint(this.fasionRp, ["elevenWarehouseSuitRP_yigui"]);
    this.addAutoRegisteRedPoint(this.fightTalismanRP, ["fightTalismanRP"]);
    this.addAutoRegisteRedPoint(this.moneyCatRP, ["moneyCatRP"]);
    this.addAutoRegisteRedPoint(this.glovesRP, ["glovesRP"]);
    this.addAutoRegisteRedPointByFuncID(this.mountRP, 100);
    this.addAutoRegisteRedPointByFuncID(this.BackdecorationRP, 124);
    this.addAutoRegisteRedPointByFuncID(this.artifactRP, 123);
    this.addAutoRegisteRedPointByFuncID(this.heavenlyEyeRP, 182);
    this.addAutoRegisteRedPointByFuncID(this.tattooingRP, 323);
  }

  override onOpened(): void {
    super.onOpened();
    this.showName();
    this.showEquips();
    this.updateFight();
    this.compSHenjia.setValue(PlayerModel.instance.getShenjia());
    this.showRole();
    // Which entries are visible is decided only here, so a system that opens up meanwhile appears
    // at the next opening.
    this.showEntries();
    this.setCBSign();
  }

  // ---- equipment

  /** Shows what a part wears; nothing takes its slot off. */
  setEquip(part: number, equip: ItemRecord | null, needCheckTip = true): void {
    if (equip) {
      const slot = this.slotOf(part);
      this.addChildAt(slot, SLOT_PLACE);
      slot.dataSource = equip;
    } else this.slots.get(part)?.removeSelf();
    // showEquips passes false to avoid comparing the bag once for each of the ten parts; it does
    // so once at the end through wearEquips.
    if (needCheckTip) this.updateBag();
  }

  private showEquips(): void {
    // Goes through empty parts too, so that a slot whose equipment is gone leaves the display.
    for (const part of PARTS) this.setEquip(part, PlayerModel.instance.getEquipByPart(part), false);
    this.wearEquips();
  }

  private wearEquips(): void {
    this.updateBag();
    this.showAddTipsBtn();
  }

  /** Marks the parts for which the bag has something better. */
  private updateBag(): void {
    const better = BagModel.instance.getBestEquipDic();
    for (const [i, dot] of this.partDots.entries()) dot.visible = better.has(i + 1);
    // Where something better waits, a click puts it on and the tip is switched off; elsewhere
    // wearPart does nothing and the tip stays. Only slots already made are reached, so this has to
    // run after setEquip has made a new one.
    for (const [part, slot] of this.slots) slot.needTip = !better.has(part);
    this.btnLight.visible = better.size > 0;
    if (better.size > 0) this.btnLight.play();
    else this.btnLight.stop();
  }

  private equipHandler(): void {
    const better = [...BagModel.instance.getBestEquipDic().values()];
    // Asks the bag afresh and hands over the uids, the third field of each record, for all parts
    // in one call.
    if (better.length > 0) BagCtrl.instance.wear(better.map(([, , uid]) => uid));
    else SystemNoticeManager.instance.addNotice("已穿戴最好的装备", true);
  }

  /** A marked part takes the best that the bag has for it. */
  private wearPart(part: number): void {
    // Both the empty part's image and the slot over it lead here; without anything better the
    // click has no effect.
    const best = BagModel.instance.getBestEquipDic().get(part);
    if (best) BagCtrl.instance.wear([best[2]]);
  }

  private showAddTipsBtn(): void {
    for (const [type, button] of this.hints.entries()) button.visible = isPartMissing(type);
  }

  private addTipsBtnHandler(type: number): void {
    showWayToPart(type);
  }

  // ---- what the role is

  private showName(): void {
    const { roleName, level } = PlayerModel.instance;
    this.nameTxt.text = `${roleName}  ${level}级`;
  }

  private updateFight(): void {
    this.compPower.setValue(PlayerModel.instance.fight);
  }

  attrHandler(): void {
    const total = PlayerModel.instance.playerTotolAttrs;
    // Ids without a config row are left out. The attributes come from the row's numbers and not
    // from what the role has, so with a total of [[9, 0.125]] a row listing 1 still yields [1, 0].
    const groups = ATTRIBUTE_GROUPS.map((id) => BlendCfg.instance.getCfgById(id)).filter((row) => row !== null);
    showAttrGroups({
      title: "角色属性",
      wheight: ATTRIBUTES_HEIGHT,
      datas: groups.map(({ texts, numbers }) => ({
        gname: texts[0] ?? "",
        datas: numbers.map((id) => [id, AttrUtil.getAttrValueByType(id, total)] as const),
        noFilter: true,
      })),
    });
  }

  private wealthBtnClick(): void {
    WindowManager.instance.openDialog(WEALTH, PlayerModel.instance.wealth_get());
  }

  showRole(): void {
    dressAsPlayer(this.model);
  }

  // ---- the ways to more strength

  private showEntries(): void {
    // Visibility must be set before the count below, which reads it back from the buttons.
    for (const name of names) this[name].visible = isEntryShown(growthEntries[name]);
    this.showOwned();
    const count = names.filter((name) => this[name].visible).length;
    this.entryGround.visible = count > 0;
    // The last button needs no gap after it: five take 5 * 96 - 8 = 472. In a panel 600 wide that
    // leaves 128, so the box starts at 64. Seven take 664, the rest is -64, the box starts at 0
    // and the arrows appear.
    const rest = this.entryPanel.width - (count * ENTRY_STEP - ENTRY_GAP);
    this.entryBox.x = Math.max(0, rest / 2);
    this.preBtn.visible = this.nextBtn.visible = rest < 0;
  }

  private showOwned(): void {
    for (const name of names) {
      // The wider type is needed because not every entry in growthEntries declares isOwned;
      // buttons without it keep their colour.
      const entry: GrowthEntry = growthEntries[name];
      if (entry.isOwned) this[name].gray = !entry.isOwned();
    }
  }

  private updateGlovesInfo(): void {
    // The avatar is dressed anew as well, not just the button's grey.
    this.showOwned();
    this.showRole();
  }

  setCBSign(): void {
    // Called below without its object, so isOpenFor must not rely on this. The ids 1011, 126 and
    // 1013 are also the windows of wingBtn, RideBtn and tattooBtn.
    const isSprintOpen = rankFacts.isOpenFor;
    this.img_cb_beishi.visible = isSprintOpen(1011);
    this.img_cb_zuoqi.visible = isSprintOpen(126);
    this.img_cb_shenwu.visible = isSprintOpen(83);
    this.img_cb_tianyan.visible = isSprintOpen(322);
    this.img_cb_wenshen.visible = isSprintOpen(1013);
  }

  private nextHandler(): void {
    // Moves on by one full width of the visible strip.
    this.entryPanel.hScrollBar.value += this.entryPanel.width;
  }

  private preHandler(): void {
    this.entryPanel.hScrollBar.value -= this.entryPanel.width;
  }

  protected override onDestroy(): void {
    // Slots taken off display are no longer children of the panel, so they have to be destroyed
    // from the map.
    for (const slot of this.slots.values()) slot.destroy();
    super.onDestroy();
  }

  private get hints(): readonly Button[] {
    // The order matters: a button's index is the type of rare part it stands for.
    return [this.addTipsBtn1, this.addTipsBtn2, this.addTipsBtn3];
  }

  private get emptyParts(): readonly Image[] {
    const { part1, part2, part3, part4, part5, part6, part7, part8, part9, part10 } = this;
    // Must stay in order of part, since the listeners derive the part from the index.
    return [part1, part2, part3, part4, part5, part6, part7, part8, part9, part10];
  }

  private get partDots(): readonly Image[] {
    const { partRP1, partRP2, partRP3, partRP4, partRP5, partRP6, partRP7, partRP8, partRP9, partRP10 } = this;
    return [partRP1, partRP2, partRP3, partRP4, partRP5, partRP6, partRP7, partRP8, partRP9, partRP10];
  }

  /** Parts 1 to 5 stand on the left, the others on the right. */
  private slotOf(part: number): BaseItem {
    const old = this.slots.get(part);
    if (old) return old;
    const slot = BaseItem.create();
    // Part 7 gives x 586 and y 237 + 128 * (6 % 5) = 365.
    slot.pos(part <= ROWS ? 30 : 586, 237 + 128 * ((part - 1) % ROWS));
    // Bound once, when the slot is made; the slot is reused, so showing it again adds no second
    // listener.
    slot.on("click", this, this.wearPart, [part]);
    this.slots.set(part, slot);
    return slot;
  }
}
