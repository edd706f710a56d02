/*
 * Lets a player raise the souls of each skin: the tabs choose a group, the list a skin, and the
 * slots a soul, whose tip offers the upgrade. Control runs from onGroupClick through
 * selectSkinListItem to updateRefine, and a server reply enters at the start of this chain, so
 * that cards, power and souls are all redrawn. The chosen skin is kept in showId and its position
 * in place; levels and counts are always read from PsychicModel.
 */
import { GlobalData } from "../../../base/GlobalData";
import type { AttrPair } from "../../../utils/attr/attributes";
import { getItemQualityById } from "../../common/items";
import { SuccessEffectCtrl } from "../../common/SuccessEffectCtrl";
import { worthOf } from "../../common/worth";
import { BlendCfg } from "../../config/BlendCfg";
import { DataCfg } from "../../config/DataCfg";
import { PsychicSkinCfg } from "../../config/PsychicSkinCfg";
import { type Upgrade, upgradeTip } from "../../growthDialogs/liveTips";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import type { CardSource } from "../../ride/skin/CardListRender";
import { companion } from "../companion";
import type { GodSoulRaised } from "../messages";
import { PsychicCtrl } from "../PsychicCtrl";
import { PsychicModel } from "../PsychicModel";
import { PsychicGodSoulNewUI } from "../ui/PsychicGodSoulNewUI";
import { GodSoulCardItem } from "./GodSoulCardItem";

const TAB_LABELS = 63009;
const MOST_STARS = 5;
const ORIGIN = 0;
/** The group of skins whose souls light a red point. */
const WITH_RED_POINT = 1;
const LOCKED = "激活幻化后可培养";
const ROSE = "resources/icon/title/font_shengjichenggong.png";

/** The souls of the spirits' skins. The origin of each never rises above the souls around it. */
export class PsychicGodSoulPanel extends PsychicGodSoulNewUI {
  /**
   * Stays at -1 until a card is chosen; updateRefine and openSlot do nothing before that.
   */
  private showId = -1;
  /** The place of the last chosen card; another tab begins there, too. */
  private place = 0;

  private get model(): PsychicModel {
    return PsychicModel.instance;
  }

  private get slots() {
    // The order matters: the box at index i stands for slot i + 1, because slot 0 is the origin.
    return [this.box1, this.box2, this.box3, this.box4, this.box5, this.box6, this.box7, this.box8];
  }

  protected override initialize(): void {
    super.initialize();
    this.funcName.text = "灵魄";
    this.bgImg.skin = `ride/bg_${companion.prefix}.jpg`;
    this.compPower.setShowBtnAtt(false);
    this.compPower.x = 326;
    this.partnerQualityIcon.pos(301, 160);
    // What only skins need.
    const { iconStar1, iconStar2, iconStar3, iconStar4, iconStar5, btnShare, compSHenjia, cost } = this;
    for (const part of [iconStar1, iconStar2, iconStar3, iconStar4, iconStar5, btnShare, compSHenjia, cost]) {
      part.visible = false;
    }
    this.btn.on("click", this, this.openSlot, [ORIGIN]);
    for (const [i, box] of this.slots.entries()) box.btn.on("click", this, this.openSlot, [i + 1]);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PSYCHIC_INFO", this, this.onGroupClick);
    this.addAutoListener(dispatcher, "PSYCHIC_GODSOUL_UP_REPLY", this, this.soulRaised);
    // Calls updateRefine alone, so the souls and an open tip are refreshed while the cards keep
    // their order.
    this.addAutoListener(dispatcher, "MAGIC_WEAPON_UPDATE", this, this.updateRefine);
    this.addAutoListener(this.compPageTab, "change", this, this.onGroupClick);
    this.addAutoListener(this.list, "select", this, this.selectSkinListItem);
  }

  override onOpened(): void {
    super.onOpened();
    // Set before a tab is chosen, because choosing one fills the list with cards that draw on this
    // source.
    this.list.setExternalData(this.cards);
    this.fillTabs();
    this.compPageTab.selectedIndex = 0;
  }

  /** Cards tell here of souls that can rise. */
  private get cards(): CardSource {
    const { model } = this;
    // Plays the part of a skin model for the cards. What they ask as "can be activated" is
    // answered with whether any soul of the skin can rise.
    const owner = {
      getSkinInfoById: (id: number) => model.getSkinInfoById(id),
      canActiveByShowID: (id: number) => model._godSoulSlotsCfg.some((slot) => model.checkRPGodSoulSlot(id, slot)),
      fazhenId: model.fazhenId,
    };
    return [owner, PsychicSkinCfg.instance, MOST_STARS];
  }

  private fillTabs(): void {
    const labels = BlendCfg.instance.getStringParam(TAB_LABELS) ?? [];
    const groups = PsychicSkinCfg.instance.getGroups().sort((a, b) => (`${a}` < `${b}` ? -1 : 1));
    // Labels, red points and ids are matched by position, so all three have to come from the same
    // sorted groups.
    this.setTabs(
      groups.map((group) => this.model.getGroupName(labels, group)),
      // What can be done for the skins themselves is done elsewhere.
      groups.map((group) => (group === WITH_RED_POINT ? "psychicGodSoulRP" : "")),
      groups,
    );
  }

  // ---- the skin

  private onGroupClick(): void {
    const starOf = (showId: number): number => this.model.getSkinInfoById(showId)?.[1] ?? 0;
    const rows = PsychicSkinCfg.instance.getSkinCfgByType(this.compPageTab.getSelectGroupId());
    // Skins with the most stars come first; those not owned count as 0 and end up last.
    const showIds = rows.map(({ showId }) => showId).sort((a, b) => starOf(b) - starOf(a));
    this.setCards(showIds);
    this.select(this.place);
    // Another card may stand in the same place.
    this.selectSkinListItem();
  }

  private selectSkinListItem(): void {
    const showId = this.list.selectedData;
    if (!showId) return;
    // The figure is drawn anew only for another skin, so a reply about the same one leaves it
    // alone. The comparison needs the old id and must therefore stand before the assignment.
    if (showId !== this.showId) this.showLook(showId);
    this.showId = showId;
    this.place = this.list.selectedIndex;
    const first = PsychicSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, 1);
    // An owned skin shows the power from its record. One that isn't owned shows what its first
    // star would give, or 0 without such a row.
    this.compPower.setValue(this.model.getSkinInfoById(showId)?.[2] ?? first?.fighting ?? 0);
    this.updateRefine();
  }

  // ---- its souls

  private levelOf(slot: number): number {
    return this.model.getGodSoulByCrestIDAndSlotID(this.showId, slot)?.level ?? 0;
  }

  private updateRefine(): void {
    const { showId, model } = this;
    if (showId <= 0) return;
    const isLocked = !model.getSkinInfoById(showId);
    for (const [i, box] of this.slots.entries()) {
      box.show(i + 1, this.levelOf(i + 1), isLocked, model.checkRPGodSoulSlot(showId, i + 1));
    }
    this.stateImg.visible = isLocked;
    this.dot.visible = model.checkRPGodSoulSlot(showId, ORIGIN);
    this.showOrigin(isLocked);
    // An open tip is rebuilt too, so it shows the new level and cost after a feeding.
    upgradeTip.refresh();
  }

  private showOrigin(isLocked: boolean): void {
    const { showId, model } = this;
    const origin = model.getGodSoulByCrestIDAndSlotID(showId, ORIGIN);
    this.lvlTxt.text = origin ? `灵魄本源${origin.level}阶` : "灵魄本源";
    // The origin is held to the lowest outer soul, and count includes the origin, hence count - 1
    // below. With lowest 3, above 6 and count 9, the card shows 6/8. An origin at level 2 is then
    // told that it may rise to 3, and one at level 3 that all the others must reach 4 first.
    const [lowest, above, count] = model.getFortuneLowLvl(showId);
    const level = origin?.level ?? 0;
    const isTop = level >= (DataCfg.getCfgByKeys("psychic_god_soul", showId, ORIGIN)?.level ?? 0);
    const hint = level < lowest ? `可升至${lowest}阶` : `八魄皆至${lowest + 1}级后可再升`;
    // The lock outranks the rest: a skin that isn't owned asks for activation whatever its levels
    // are.
    this.hintTxt.text = isLocked ? LOCKED : isTop ? "本源已圆满" : hint;
    const quality = PsychicSkinCfg.instance.getSkinSkillBySkinID(showId)?.quality ?? 0;
    const progress = `（${above}/${count - 1}）`;
    this.card.data = GodSoulCardItem.GetItemVO(showId, quality, origin?.level ?? 0, progress, null, isLocked);
    // Reversed on a copy, so the array from the model keeps its order.
    const steps = [...model.GetGodSoulCfgSkills(showId)].reverse();
    const captions = [this.step1, this.step2, this.step3];
    for (const [i, icon] of [this.skill1, this.skill2, this.skill3].entries()) {
      // This level belongs to the step and hides the origin's level from above, which is why the
      // next line reads origin again. Places without a step get no skills, so their icon and
      // caption stay empty.
      const { level = 0, skills = [] } = steps[i] ?? {};
      const isLearnt = (origin?.level ?? 0) >= level;
      icon.visible = skills.length > 0;
      icon.setSkill([skills[0] ?? 0, isLearnt ? i + 1 : 0, 0], undefined, `本源${level}阶解锁`);
      const caption = captions[i];
      if (caption) caption.text = skills.length > 0 ? `${level}阶` : "";
    }
  }

  private soulRaised(...[code, , , , count]: GodSoulRaised): void {
    // A count of 0 after a success means that a level was completed. A feeding that only fills
    // part of the need leaves a count above 0 and plays nothing.
    if (code === 0 && count === 0) SuccessEffectCtrl.instance.play(ROSE);
    this.onGroupClick();
  }

  private openSlot(slot: number): void {
    // The tip gets a function rather than finished data, so each refresh reads the present state
    // and the skin chosen at that time.
    if (this.showId > 0) upgradeTip.show(() => this.tipOf(this.showId, slot));
  }

  private tipOf(showId: number, slot: number): Upgrade | null {
    const { model } = this;
    const row = DataCfg.getCfgByKeys("psychic_god_soul", showId, slot);
    if (!row) return null;
    const { level = 0, curCount = 0 } = model.getGodSoulByCrestIDAndSlotID(showId, slot) ?? {};
    // Values grow in proportion to the level, and level 0 previews level 1: a base of 100 shows
    // 100 at levels 0 and 1, and 300 at level 3.
    const attrs = row.attrs.map(([id, value]): AttrPair => [id, value * Math.max(1, level)]);
    const { costItemId, needCount, name } = row;
    // A full soul has no cost. Otherwise the cost is only what is still missing: with 10 needed
    // and 4 fed, it asks for 6.
    const isFull = level >= row.level;
    return {
      icon: `tongling/icon_tongling_shuxing${slot}.png`,
      title: name,
      quality: getItemQualityById(costItemId),
      power: worthOf(attrs),
      star: level,
      attrs,
      progress: [curCount, needCount],
      step: {
        label: "升级",
        cost: isFull ? null : [costItemId, needCount - curCount],
        isFull,
        showDot: model.checkRPGodSoulSlot(showId, slot),
        take: () => this.feed(showId, slot),
      },
    };
  }

  private feed(showId: number, slot: number): void {
    const { model } = this;
    const [lowest] = model.getFortuneLowLvl(showId);
    // Ownership is checked first, then the limit of the origin: with the lowest outer soul at 3,
    // an origin at 2 may be fed and one at 3 is refused. Outer souls have no such limit. A refusal
    // shows a notice and sends no request.
    const refusal = !model.getSkinInfoById(showId)
      ? LOCKED
      : slot === ORIGIN && this.levelOf(ORIGIN) >= lowest
        ? "灵魄本源不可高于其余灵魄"
        : "";
    if (refusal) SystemNoticeManager.instance.addNotice(refusal, true);
    else PsychicCtrl.instance.c2sUpGodSoul(showId, slot);
  }
}
