/*
 * Draws the rank record of one system and passes the player's taps on to its controller or to the
 * bag. On MAGIC_WEAPON_UPDATE, updateRank reads the model afresh and redraws bar, stars, look,
 * power, cost and skill. Two remembered stars steer it: _upgradeStar tells a gain from a first
 * drawing, and _startLv tells a new rank from one more star. onOpened resets the former, so that
 * opening the page celebrates nothing. Subclasses supply the system and can replace the look, the
 * cost and the celebrations.
 */
import { GlobalData } from "../../../base/GlobalData";
import { BagCtrl } from "../../bag/BagCtrl";
import { BagModel } from "../../bag/BagModel";
import { openBagItemTip, openLackPropAlert } from "../../bag/BagUtil";
import { getPropCountById } from "../../common/costs";
import { SkillActiveCfg } from "../../config/SkillActiveCfg";
import { WindowManager } from "../../core/WindowManager";
import { FuncOpenModel } from "../../funcOpen/FuncOpenModel";
import { showGradeUp } from "../../growthDialogs/results";
import { rankFacts } from "../../main/rankFacts";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { RenameCtrl } from "../../rename/RenameCtrl";
import { RenameModel } from "../../rename/RenameModel";
import { SkillItemList } from "../../skill/SkillItemList";
import { SkillTipInfo } from "../../skill/SkillTipInfo";
import type { GrowthModel, RankRow } from "../GrowthModel";
import { type GrowthCtrl, type GrowthFace, growthOf, STARS_OF_RANK } from "../growth";
import { SkinModel } from "../SkinModel";
import { systems } from "../systems";
import { RideRankViewUI } from "../ui/RideRankViewUI";
import type { StarCost } from "./RankCost";

const ONE_KEY = 523;
const SPRINT = 125;
const RANKINGS = 901713;
const AUTOMATIC_PAY = 901410;
const ATTRIBUTES = 510;
const RANK_SKILL = 2;
const CRIT_Y = 400;
/** As the offers of the day's payments know them. */
const MOUNTS = 1;

/** How something rises through its ranks: its look, its stars, its blessing and what that costs. */
export abstract class RideRankPanel extends RideRankViewUI {
  protected abstract readonly system: GrowthFace;
  private readonly model = SkinModel.create();
  private readonly skills = new SkillItemList();
  /** The star that shows; -1 before the first one. */
  private _upgradeStar = -1;
  /** The star at which the look has changed last. */
  private _startLv = 0;
  /**
   * 0 until a look has been chosen; that lets updateModel choose the first one at whatever star
   * the system stands.
   */
  private shownLook = 0;
  /**
   * Kept from the last tap, because showCritEffect needs it later, when the star has risen and the
   * bar has filled.
   */
  private isOneKey = false;

  protected override initialize(): void {
    super.initialize();
    const { name, prefix, rankFuncID, rideAdFuncID } = this.system;
    this.centerX = this.centerY = 0;
    this.titleName.text = name;
    this.bgImg.skin = `ride/bg_${prefix}.jpg`;
    this.conAvatar.addChild(this.model);
    const icons = [this.skill1, this.skill2, this.skill3];
    // The number of skills configured for the function decides how many icons show: with two, the
    // third is hidden.
    const taught = SkillActiveCfg.instance.getSkillListCfgByFuncId(rankFuncID).length;
    for (const [i, icon] of icons.entries()) icon.visible = i < taught;
    this.skills.setSkillList(icons);
    this.skills.funcId = rankFuncID;
    this.skills.title = `${name}技能`;
    this.commonAd.funcId = rideAdFuncID;
    this.commonAd.init();
    this.compPower.setAttCallBack(() => this.showAttributes());
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MAGIC_WEAPON_UPDATE", this, this.updateRank);
    this.addAutoListener(dispatcher, "MAGIC_WEAPON_ZIDONG", this, this.showSettings);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.showSettings);
    // Both buttons share one handler; the argument tells a single use from one key.
    this.addAutoListener(this.conUpGrade.btnUp, "click", this, this.onekeyHandler, [false]);
    this.addAutoListener(this.conUpGrade.onekeyBtn, "click", this, this.onekeyHandler, [true]);
    this.addAutoListener(this.conUpGrade.iconCostBg, "click", this, this.showCostItem);
    this.addAutoListener(this.conUpGrade.ziDongBtn, "click", this, this.switchAutomatic);
    this.addAutoListener(this.btnNotShowRp, "click", this, this.switchRedPoint);
    this.addAutoListener(this.btnJiban, "click", this, this.openWindow, [this.system.setsWindow]);
    this.addAutoListener(this.btnRank, "click", this, this.openWindow, [RANKINGS]);
    this.addAutoListener(this.btn_chongbang, "click", this, () => WindowManager.instance.openByActionId(SPRINT));
    // Started with the listeners and closed in removeListeners, so the two calls have to stay
    // paired.
    this.skills.init();
  }

  protected override removeListeners(): void {
    this.skills.close();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { setsWindow, sprintWindow } = this.system;
    this.btnJiban.visible = WindowManager.instance.canOpen(setsWindow);
    this.btnRank.visible = WindowManager.instance.canOpen(RANKINGS);
    this.btn_chongbang.visible = rankFacts.isOpenFor(sprintWindow);
    this.compZhishen.setFunc(this.panelId, sprintWindow);
    this.rankingGap.setWindowID(sprintWindow);
    GlobalData.dispatcher.event("SPRINT_RANK_HUODONG_ALERT", true);
    // Makes the coming updateRank treat the current star as already known: no flashing star, no
    // filled bar, no dialog.
    this._upgradeStar = -1;
    this.showSettings();
    this.updateRank();
  }

  protected override onDestroy(): void {
    this.skills.destroy();
    super.onDestroy();
  }

  private get ctrl(): GrowthCtrl | undefined {
    // Looked up at each use and possibly undefined, so callers have to cope with a missing
    // controller.
    return growthOf(this.system.skinFuncID);
  }

  updateRank(): void {
    const model = this.ctrl?.model;
    // Until the model has a rank, the page stays as it was drawn.
    if (!model?.rank) return;
    const [star, blessing] = model.rank;
    const row = model._cfgRank.rowOf(star);
    // The last star is the one without a row after it; it hides the cost and shows the full bar.
    const isFull = !model._cfgRank.rowOf(star + 1);
    const max = row?.blessing ?? 1;
    // Any change of star counts once one has been shown; the same star with more blessing just
    // moves the bar.
    const isGained = this._upgradeStar !== -1 && star !== this._upgradeStar;
    this.conUpGrade.visible = !isFull;
    this.goFull.visible = isFull;
    if (isFull) this.blessing.showFull(max);
    else if (isGained) this.blessing.pass(blessing, max, () => this.showCritEffect());
    else this.blessing.setBlessing(blessing, max);
    // Has to come before updateModel, which moves _startLv up to this star; afterwards the test
    // for a new rank would fail and no dialog would open.
    if (isGained) this.celebrateRank(star);
    this.starRow.show(star, isGained);
    this.updateModel(star);
    // Stored after bar, stars and dialog have used the comparison, so that the next update
    // compares with this star.
    this._upgradeStar = star;
    this.compPower.setValue(model.fighting);
    // The star count starts at 0 and the label at 1: star 0 reads as 1星, and so does each multiple
    // of STARS_OF_RANK.
    this.txtRankLv.text = `${model.getRankLv()}阶${(star % STARS_OF_RANK) + 1}星`;
    this.updateCost();
    if (this.system === systems.ride) this.payOffer.offer(MOUNTS, star);
    this.showRankSkill();
    this.commonAd.updateView();
  }

  /** A new rank begins with its first star. */
  protected celebrateRank(star: number): void {
    const isNewRank = star % STARS_OF_RANK === 0 && star > this._startLv;
    // Star 2 * STARS_OF_RANK gives 2 + 1, so the dialog announces rank 3.
    if (isNewRank) showGradeUp(star / STARS_OF_RANK + 1, this.ctrl?.model._cfgRank.cfgs ?? []);
  }

  private updateModel(star: number): void {
    const isNewRank = star % STARS_OF_RANK === 0 && star > this._startLv;
    // Within a rank the look stays, which also keeps a look chosen through selectShowModel from
    // being replaced at each update.
    if (this.shownLook > 0 && !isNewRank) return;
    this._startLv = star;
    const { ctrl } = this;
    if (ctrl) this.selectShowModel(this.lookOf(ctrl.model));
  }

  /** The look that the page shows. */
  protected lookOf(model: GrowthModel): number {
    return model.getRankModelShowId();
  }

  selectShowModel(showId: number): void {
    this.shownLook = showId;
    this.txtRideName.text = this.model.show(showId, this.system.shareType);
  }

  updateCost(): void {
    const model = this.ctrl?.model;
    const [star = 0, blessing = 0] = model?.rank ?? [];
    const row = model?._cfgRank.rowOf(star);
    // A row without items leaves the last cost standing instead of drawing an empty one.
    if (model && row && row.items.length > 0) this.conUpGrade.show(this.costOf(model, row, blessing));
  }

  protected costOf(model: GrowthModel, row: RankRow, blessing: number): StarCost {
    const [itemId = 0, perUse = 0, gain = 1] = row.items;
    // Counts whole uses up to the next star. With 100 needed, 35 gathered, 10 gained per use and 2
    // items per use, that is ceil(6.5) = 7 uses and 14 items.
    const shown = perUse * Math.ceil((row.blessing - blessing) / gain);
    const hasOneKey = FuncOpenModel.instance.getFuncIsOpen(ONE_KEY);
    const isEnough = getPropCountById(itemId) >= shown;
    const isKeyLit = isEnough && hasOneKey && model.showRankRp();
    // At most one button is lit: one key takes precedence, and the single use is lit when the
    // items suffice but one key is closed or showRankRp says no.
    return { itemId, perUse, shown, hasOneKey, isKeyLit, isUseLit: isEnough && !isKeyLit };
  }

  /** The rank's own skill: what it has brought, or what it will bring first. */
  private showRankSkill(): void {
    const model = this.ctrl?.model;
    const [skillId = 0, level = 0, points = 0] = model?.rank?.[2][0] ?? [];
    // A learnt skill is looked up by its id. Without one, the row is sought from _startLv, which
    // updateModel has set before this runs.
    const row = skillId
      ? model?._cfgRank.getCfgBySkillId(skillId)
      : model?._cfgRank.getTargetSkillCfgByRank(this._startLv);
    const info = new SkillTipInfo();
    info.title = `${this.system.name}技能`;
    info.type = RANK_SKILL;
    info.isShowLv = true;
    info.skillPowerInfo = row?.skill ?? [];
    // For a skill not yet learnt the id comes from the row, while level and points stay 0.
    info.skill = [skillId || (row?.skill[0] ?? 0), level, points];
    info.relatedSkill = SkillActiveCfg.instance.getSkillListInfoByFuncId(this.system.rankFuncID);
    this.skillShen.skillInfo = row ? info : null;
  }

  onekeyHandler(isOneKey: boolean): void {
    const { ctrl } = this;
    if (!ctrl) return;
    // Set before any of the branches, since each rise that follows picks its effect by it.
    this.isOneKey = isOneKey;
    const { countDiff } = this.conUpGrade;
    // The advancer goes first, whichever button was tapped. Otherwise the controller is asked if
    // automatic paying is on or a single use is covered; one key does not need the items for the
    // whole star.
    if (this.compZhishen.canUpgrade()) this.useAdvancer();
    else if (ctrl.model._bollZiDong || countDiff >= 0) ctrl.rankRide(isOneKey);
    else openLackPropAlert(this.costItem, -countDiff);
  }

  private useAdvancer(): void {
    const itemId = this.compZhishen.getItem()?.[0] ?? 0;
    // One item is used from the first stack found; its third field goes to the bag controller to
    // tell which stack is meant.
    const [held] = BagModel.instance.getItemsById(itemId) ?? [];
    if (held) BagCtrl.instance.useBagItemByIdUid(itemId, held[2], 1);
    else SystemNoticeManager.instance.addNotice("背包内无直升丹", true);
  }

  private get costItem(): number {
    const model = this.ctrl?.model;
    // 0 when there is no model or no row for the star.
    return model?._cfgRank.rowOf(model.rank?.[0] ?? 0)?.items[0] ?? 0;
  }

  private showCostItem(): void {
    openBagItemTip([this.costItem, 0, 0, null]);
  }

  protected showCritEffect(): void {
    const name = this.isOneKey ? "critEffect2" : "critEffect";
    const clip = this.addEffect(name, name, this, true, false, true);
    // The effect lies over the page, so it must not catch the mouse.
    clip.pos(this.width / 2 - 200, CRIT_Y - 83).mouseEnabled = false;
  }

  protected showAttributes(): void {
    const model = this.ctrl?.model;
    const attrs = model?._cfgRank.rowOf(model.rank?.[0] ?? 0)?.attrs ?? [];
    WindowManager.instance.openDialog(ATTRIBUTES, [`${this.system.name}进阶属性`, attrs, true]);
  }

  private openWindow(id: number): void {
    WindowManager.instance.open(id);
  }

  // ---- the player's switches

  protected showSettings(): void {
    // The setting is stored the other way round: 1 silences the red points, while a selected
    // button means that they show.
    const isSilenced = RenameModel.instance.getSettingInfoByID(this.system.settingRpID) === 1;
    this.btnNotShowRp.selected = !isSilenced;
    this.conUpGrade.ziDongBtn.selected = this.ctrl?.model._bollZiDong ?? false;
  }

  protected switchRedPoint(): void {
    // Sends the button's state in the code that showSettings reads; SETTING_RES then sets the
    // button from the stored setting.
    RenameCtrl.instance.getSettingSetReq(this.system.settingRpID, this.btnNotShowRp.selected ? 0 : 1);
  }

  /** Who has been told what it costs, and wants to hear it no more, just switches. */
  private switchAutomatic(): void {
    const model = this.ctrl?.model;
    if (!model) return;
    // Switching off needs no dialog. The event brings showSettings, which sets the button from the
    // new value.
    if (model._bollZiDong || model._bollTips) {
      model._bollZiDong = !model._bollZiDong;
      GlobalData.dispatcher.event("MAGIC_WEAPON_ZIDONG");
      return;
    }
    WindowManager.instance.openDialog(AUTOMATIC_PAY, [this.costItem, 1, 0, null, this.system.skinFuncID]);
    // Nothing has been decided while the dialog is open, so the button goes back to what the model
    // says.
    this.showSettings();
  }
}
