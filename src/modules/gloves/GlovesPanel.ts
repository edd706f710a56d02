/*
 * Draws the gauntlet page in two guises: the player's own, fed by GlovesModel, or another
 * player's, fed by the chat card, when it is opened as window OF_ANOTHER. Two choices are kept,
 * the selected slot and the dragon soul being looked at; the rest is read afresh at each
 * updateInfo. That method redraws jewels, attributes, material and soul, and it runs on opening,
 * on a slot click and when the gauntlet or the bag changes. Clicks on the buttons send requests
 * through GlovesCtrl, and the page changes when the new info comes back.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import type { AttrPair } from "../../utils/attr/attributes";
import { chatFacts } from "../chat/facts";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import { CustomClip } from "../common/CustomClip";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import { worthOf } from "../common/worth";
import { BlendCfg } from "../config/BlendCfg";
import { GauntletCfg } from "../config/GauntletCfg";
import { GauntletDragonCfg } from "../config/GauntletDragonCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { styleText } from "../itemTip/comp/TipPart";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { AvatarClip } from "../widgets/AvatarClip";
import { dress, dressAsPlayer } from "../widgets/dress";
import { GlovesCtrl } from "./GlovesCtrl";
import { GlovesModel } from "./GlovesModel";
import { GlovesViewUI } from "./ui/GlovesViewUI";

const SLOTS = [1, 2, 3, 4, 5, 6] as const;
/**
 * Splits a jewel id as in the model: 2007 gives level 7, and slot 2 without a jewel stands as
 * 2000.
 */
const KIND = 1000;
const LAST_LIGHT = 15;
const JEWEL_SKILL = 51200;
const [DETAILS, PACK] = [389, 703];
/**
 * The selection frame is 110 wide around a 100 wide grid, so it starts 5 further left and 5
 * higher.
 */
const FRAME = 5;
/** How large a shine is, and how far down its stone sits on the ring. */
const [SHINE, STONE] = [40, 0.24];
/** As this window the page shows the gauntlet of whose card is open. */
const OF_ANOTHER = 3861;

const notice = (text: string): void => SystemNoticeManager.instance.addNotice(text);

/** Six jewels that grow, and the dragon souls that wake when all of them are far enough. */
export class GlovesPanel extends GlovesViewUI {
  private readonly role = AvatarClip.create();
  private readonly glow = creatEff(null, "btnLight", LAST_LIGHT);
  /** Over each jewel that is placed. */
  private readonly shines = SLOTS.map((i) => {
    // The effect comes from the slot's level 1 row, 1001 for slot 1 up to 6001 for slot 6, and
    // stays the same at higher levels. A slot without an effect keeps null, so that the array
    // index still matches slot - 1.
    const effect = GauntletCfg.instance.getCfg(i * KIND + 1)?.effect;
    return effect ? CustomClip.createClip(effect, null, false) : null;
  });
  private slot = 1;
  /**
   * The soul on display, which the arrows change; it need be neither awake nor worn.
   */
  private dragonId = 0;

  private get model(): GlovesModel {
    return GlovesModel.instance;
  }

  private get _isOther(): boolean {
    return this.panelId === OF_ANOTHER;
  }

  /** The highest soul that is awake; below 0 for none. */
  private get awakened(): number {
    return this._isOther ? (chatFacts.card()?.[14] ?? -1) : this.model._index;
  }

  private canRaise(jewel: number): boolean {
    // Another player's jewels never count as raisable, since the bag that would pay is one's own.
    // This keeps red points and glow off that page.
    return !this._isOther && this.model.canRaise(jewel);
  }

  private at<T extends Sprite>(name: string, i: number): T {
    // Reaches the numbered parts of the layout, such as stoneIcon3, by joining name and number.
    // The cast goes around the type check, so a wrong name shows up only at run time as undefined.
    return (this as unknown as Readonly<Record<string, T>>)[`${name}${i}`] as T;
  }

  protected override initialize(): void {
    super.initialize();
    this.goModel.addChild(this.role);
    for (const [i, shine] of this.shines.entries()) {
      if (!shine) continue;
      const { x, y, width, height } = this.at<Image>("stoneIcon", i + 1);
      // Centres the shine across the icon and puts its middle 24% down. With the icon at 12, 12
      // and 76 wide and high, that gives x = 12 + 38 - 20 = 30 and y = 12 + 18.24 - 20 = 10.24.
      shine.scale(0.2, 0.2).pos(x + width / 2 - SHINE / 2, y + height * STONE - SHINE / 2);
      shine.mouseEnabled = false;
      // Index 1 lies right above the icon, which is the grid's first child, and below the level
      // text and the red point.
      this.at("stoneGrid", i + 1).addChildAt(shine, 1);
    }
    styleText(this.skillDescTxt, "#ffffff", 22);
    for (const text of [this.stoneSkillDescTxt, this.stoneRateTxt]) styleText(text, "#FFD2BF", 22);
    this.glow.pos(0, -9).scale(1.08, 1);
    this.glow.mouseEnabled = false;
    this.inlayBtn.addChild(this.glow);
    this.compPower.setAttCallBack(() => WindowManager.instance.openDialog(DETAILS));
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const i of SLOTS) this.addAutoListener(this.at("stoneGrid", i), "click", this, this.selectStone, [i]);
    // The bag matters as well, because the held count, the glow and the red points depend on it.
    for (const event of ["GLOVES_INFO_UPDATE", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.updateInfo);
    }
    this.addAutoListener(this.inlayBtn, "click", this, this.inlayHandler);
    this.addAutoListener(this.btnLast, "click", this, this.step, [-1]);
    this.addAutoListener(this.btnext, "click", this, this.step, [1]);
    this.addAutoListener(this.btnWear, "click", this, this.wear);
  }

  override onOpened(): void {
    super.onOpened();
    const { minId, maxId } = GauntletDragonCfg.instance;
    // Starts at the highest awake soul. With none awake the value is below 0 and is raised to
    // minId, so there is a soul to look at.
    this.dragonId = Math.min(maxId, Math.max(minId, this.awakened));
    if (this.closeBtn) this.closeBtn.visible = this._isOther;
    this.inlayBtn.visible = this.btnWear.visible = !this._isOther;
    this.compPower.setShowBtnAtt(!this._isOther);
    // Picks the first slot that can be raised, or slot 1. It comes last because selectStone also
    // draws the page, which needs dragonId to be set.
    this.selectStone(SLOTS.find((i) => this.canRaise(this.jewelOf(i))) ?? 1);
  }

  private jewelOf(slot: number): number {
    const jewels = this._isOther ? chatFacts.card()?.[13] : this.model.glovesInfo?.[1];
    // A slot missing from the list, or a missing list, yields the slot's level 0 id, such as 4000
    // for slot 4, so callers get a number in either case.
    return jewels?.find(([kind]) => kind === slot)?.[1] ?? slot * KIND;
  }

  private selectStone(slot: number): void {
    this.slot = slot;
    const { x, y } = this.at("stoneGrid", slot);
    this.selectImg.pos(x - FRAME, y - FRAME);
    this.updateInfo();
  }

  private updateInfo(): void {
    // The player's own page waits for its info and is drawn by the event that follows; the other
    // player's page doesn't depend on the model's info.
    if (!this._isOther && !this.model.glovesInfo) return;
    for (const i of SLOTS) {
      const jewel = this.jewelOf(i);
      const level = jewel % KIND;
      const icon = this.at<Image>("stoneIcon", i);
      icon.skin = `guixi/icon_guixi_jie${i}.png`;
      icon.gray = level === 0;
      this.shineOn(i, level > 0);
      this.at<Text>("stone", i).text = level > 0 ? `${level}级` : "未放置";
      this.at("rp", i).visible = this.canRaise(jewel);
    }
    this.showAttrs();
    this.updateMat();
    this.freshDragon();
  }

  private shineOn(slot: number, isOn: boolean): void {
    const shine = this.shines[slot - 1];
    if (!shine) return;
    shine.visible = isOn;
    // A shine that already plays is left running; otherwise each bag change would start it over.
    if (!isOn) shine.stop();
    else if (!shine.isPlaying) shine.play();
  }

  private showAttrs(): void {
    const jewels = SLOTS.map((i) => this.jewelOf(i));
    // Adds the six jewels' attributes together through calcAttr; a jewel without a row, or without
    // attributes, adds nothing.
    const attrs = jewels.reduce(
      (sum: AttrPair[], id) => calcAttr(sum, GauntletCfg.instance.getCfg(id)?.attrs ?? []),
      [],
    );
    for (const i of SLOTS) {
      // Rows are filled in the order of the summed attributes, not by jewel. With four attributes,
      // rows 5 and 6 are emptied, and the empty value also keeps its plus sign away.
      const attr = attrs[i - 1];
      const [name, value] = attr ? AttrUtil.getResultByAttr(attr) : ["", ""];
      this.at<Text>("attrName", i).text = name;
      this.at<Text>("attrValue", i).text = value && `+${value}`;
    }
    const [desc = "", rate = ""] = BlendCfg.instance.getStringParam(JEWEL_SKILL) ?? [];
    this.stoneSkillDescTxt.innerHTML = desc;
    this.stoneRateTxt.innerHTML = rate;
    this.compPower.setValue(worthOf(attrs));
  }

  private updateMat(): void {
    const jewel = this.jewelOf(this.slot);
    // The first cost alone is displayed, whereas canRaise checks the whole list. A jewel without a
    // cost is at its top level, and the material box is hidden.
    const [cost] = GauntletCfg.instance.costOf(jewel) ?? [];
    const canRaise = this.canRaise(jewel);
    this.inlayBtn.label = jewel % KIND === 0 ? "放置" : "升级";
    this.matBox.visible = cost !== undefined && !this._isOther;
    this.glow.visible = canRaise;
    if (canRaise) this.glow.play();
    else this.glow.stop();
    if (!cost) return;
    const [id, needed] = cost;
    const held = getPropCountById(id);
    this.matImg.skin = getIconById(id, true);
    this.matTxt.text = `${held}/${needed}`;
    this.matTxt.color = held < needed ? "#ff3e3e" : "#50ff28";
  }

  private inlayHandler(): void {
    const jewel = this.jewelOf(this.slot);
    const info = this.model.glovesInfo;
    // The order of the tests matters: the top level comes first, then a raise that the bag can
    // pay. Only after these does a shortage lead to the pack, if the pack on sale serves this
    // slot, or else to a hint.
    if (!GauntletCfg.instance.costOf(jewel)) SystemNoticeManager.instance.addNotice("戒指等级已达上限", true);
    else if (this.model.canRaise(jewel)) GlovesCtrl.instance.inlayGauntlet(this.slot);
    else if (info && info[3] % 10 === this.slot) WindowManager.instance.open(PACK);
    else if (info) notice(`购买戒指后可${jewel % KIND === 0 ? "放置" : "升级"}`);
  }

  // ---- dragon souls

  private step(by: number): void {
    const { idList } = GauntletDragonCfg.instance;
    // Past either end the list gives undefined, and the present soul stays.
    this.dragonId = idList[idList.indexOf(this.dragonId) + by] ?? this.dragonId;
    this.freshDragon();
  }

  private freshDragon(): void {
    const cfg = GauntletDragonCfg.instance;
    const soul = cfg.getCfg(this.dragonId);
    if (!soul) return;
    const skill = SkillCfg.instance.getCfgClsById(soul.skillID);
    this.skillIcon.visible = skill !== null;
    // The last argument is 1 once the highest awake soul has reached this one, and 0 before.
    this.skillIcon.skillInfo = SkillTipInfo.getSkillTipInfo(soul.skillID, this.awakened >= soul.id ? 1 : 0);
    this.skillNameTxt.text = skill?.name ?? "";
    this.skillDescTxt.innerHTML = skill?.des ?? "";
    this.txtTarget.visible = soul.level > 0;
    this.txtTarget.text = `鬼玺神戒全部升到${soul.level}级可觉醒此龙魂`;
    this.txtRideName.text = soul.name;
    this.lvSignle.text = `${soul.id}阶`;
    // A worn soul offers to be taken off, one whose level is reached offers to be shown, and any
    // other is still to be woken. The picture and the label are chosen as a pair, and wear goes
    // through the same tests in the same order.
    const [skin, label] = this.model.isWearing(soul.id)
      ? ["longhunxiexia", "卸下龙魂"]
      : this.model.checkCanWear(soul)
        ? ["huanxing", "幻形"]
        : ["longhunhuanxing", "唤醒龙魂"];
    this.btnWear.skin = `guixi/img_guixi_${skin}.png`;
    this.wearTex.text = label;
    this.btnLast.visible = soul.id !== cfg.minId;
    this.btnext.visible = soul.id !== cfg.maxId;
    this.showRole(soul.id);
  }

  private wear(): void {
    const soul = GauntletDragonCfg.instance.getCfg(this.dragonId);
    if (!soul) return;
    // Sends -1 to show no dragon, the same value that the info uses for none.
    if (this.model.isWearing(soul.id)) GlovesCtrl.instance.ChangeGauntletDragonShow(-1);
    else if (this.model.checkCanWear(soul)) GlovesCtrl.instance.ChangeGauntletDragonShow(soul.id);
    else notice(`鬼玺神戒全部升到${soul.level}级可穿戴此龙魂`);
  }

  private showRole(dragon: number): void {
    if (!this._isOther) {
      dressAsPlayer(this.role, dragon);
      return;
    }
    // Reads the card by position: field 1 holds the base data and field 7 the skins by kind.
    // Without a card the role falls back to occ 1.
    const { 1: base, 7: skins } = chatFacts.card() ?? {};
    const occ = base?.[2] ?? 1;
    const [weapon = 0, wing = 0, clothes = 0, tattoo = 0] = [1, 2, 3, 4].map((kind) => skins?.[kind]?.[0] ?? 0);
    // When no clothes are worn the number is 0, and the look of the occ stands in; for the other
    // kinds 0 is passed on.
    dress(this.role, { occ, clothes: clothes || occ, weapon, wing, tattoo, dragon });
  }
}
