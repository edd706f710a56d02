/*
 * Shows one of the three positions with its member, level, experience and costs, and sends the
 * player's level-ups and calls to the controller. Changes of positions, members or bag run
 * refreshGroupDate, which hands new heads to the head group; the group calls updateViewData for
 * the current one, and that draws the rest. A raised level sets hasRisen, which the next drawing
 * uses up. Subclasses supply the controller, the page's settings and what the member says.
 */
import { GlobalData } from "../../base/GlobalData";
import { Easing, Tween, TweenGroup } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { centerChainArr } from "../common/arrange";
import { PARTNER_TYPES } from "../common/partnerTypes";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { type Member, POSITIONS, type PositionLevel } from "../config/CompanionCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { rankFacts, SOARING_RANKS, SPRINT_RANKS } from "../main/rankFacts";
import type { SkillIcon } from "../skill/SkillIcon";
import { SkillItemList } from "../skill/SkillItemList";
import { AvatarClip } from "../widgets/AvatarClip";
import type { Cost, CostSlot } from "../widgets/CostSlot";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import type { CompanionCtrl } from "./CompanionCtrl";
import { headsOf } from "./heads";
import type { Position } from "./records";
import { PartnerUpLevelUI } from "./ui/PartnerUpLevelUI";

const ATTRIBUTES = 510;
const DEPLOYMENT = 527;
const SPRINTS = 125;
const SECOND = 1000;
const SKILLS = 1;
const BAR = 580;
const CRITS = 10;
const CRIT_MS = 500;
const CRIT_STEP_MS = 100;
const CRIT_RISE = 50;
const COST_GAP = 40;

/** What only one of the two pages has. */
export interface LevelPage {
  readonly ground: string;
  readonly place: readonly [x: number, y: number];
  /** The function whose skills it teaches. */
  readonly skillFuncId: number;
  /** The function whose offers it shows. */
  readonly offerFuncId: number;
  /** The kind of packs that it offers. */
  readonly talentKind: number;
  /**
   * They go to skillTxt1 and skillTxt2 in this order.
   */
  readonly skillLabels: readonly [string, string];
  readonly speech: readonly [x: number, y: number];
  /** The two pictures of a lucky level-up. */
  readonly crits: readonly [string, string];
  /** How the rankings call it. */
  readonly panelId: number;
  /** Which companions the deployment shows. */
  readonly deployment: number;
  /** The window of their sets. */
  readonly friendship: number;
}

/** The three positions: who stands there, their levels, and what raises them. */
export abstract class CompanionUpLevel extends PartnerUpLevelUI {
  private readonly model = AvatarClip.create();
  private readonly skills = new SkillItemList();
  private readonly crits = new TweenGroup();
  /**
   * Pictures still in flight, kept so that closing can destroy them.
   */
  private readonly critImgs: Image[] = [];
  private bar!: ProgressBarCtrl;
  /**
   * Positions count from 1, so 0 means that nothing has been drawn since the page opened.
   */
  private shownType = 0;
  private shownMember = 0;
  /** A level-up has come and is celebrated with the next positions. */
  private hasRisen = false;

  protected abstract get ctrl(): CompanionCtrl;
  protected abstract readonly page: LevelPage;
  protected abstract talk(member: Member | null, isNew: boolean): void;

  protected override initialize(): void {
    super.initialize();
    const { page } = this;
    const { kind } = this.ctrl.model;
    this.centerX = this.centerY = 0;
    this.bgImg.skin = page.ground;
    if (this.titleTxt) this.titleTxt.text = kind.title;
    this.model.mouseEnabled = false;
    this.model.pos(...page.place);
    this.modelBox.addChild(this.model);
    this.talkObj.pos(...page.speech);
    this.skills.setSkillList([this.skill1, this.skill2, this.skill3]);
    this.skills.type = SKILLS;
    this.skills.funcId = page.skillFuncId;
    this.skills.title = `${kind.title}技能`;
    this.skills.init();
    [this.skillTxt1.text, this.skillTxt2.text] = page.skillLabels;
    this.bar = new ProgressBarCtrl(this.progressImg, BAR, this.expTxt, this.progressLight);
    this.commonAd.funcId = page.offerFuncId;
    this.commonAd.init();
    this.talentOffer.init(page.talentKind);
    this.compPower.setAttCallBack(() => this.onViewClick());
  }

  protected override addListeners(): void {
    super.addListeners();
    const { events, redPoints } = this.ctrl.model.kind;
    this.addAutoListener(GlobalData.dispatcher, events.positions, this, this.refreshGroupDate);
    this.addAutoListener(GlobalData.dispatcher, events.members, this, this.refreshGroupDate);
    this.addAutoListener(GlobalData.dispatcher, events.positionRaised, this, this.onGroupUpHandler);
    // Whether a level can be paid or somebody can be called depends on the bag, so its changes
    // also redraw the heads and the costs.
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.refreshGroupDate);
    this.addAutoListener(this.btnUpLevel, "click", this, this.upLevel, [0]);
    this.addAutoListener(this.btnSpe, "click", this, this.upLevel, [0]);
    // The number in the list reaches upLevel as its argument: 1 from this button, 0 from the other
    // two.
    this.addAutoListener(this.btnQuickUpLevel, "click", this, this.upLevel, [1]);
    this.addAutoListener(this.btnActive, "click", this, this.onActiveClick);
    this.addAutoListener(this.btnBattle, "click", this, this.onBattleClick);
    this.addAutoListener(this.btnFriendship, "click", this, this.onFriendshipClick);
    this.addAutoListener(this.btn_chongbang, "click", this, this.btnCBRankHandler);
    this.addAutoRegisteRedPoint(this.battleReddot, [redPoints.battle]);
  }

  override onOpened(): void {
    super.onOpened();
    // A reopened page counts as new again: it may move to a position where something can be done,
    // and no level-up light is shown for the first drawing.
    this.shownType = 0;
    this.btnFriendship.visible = this.friendshipTxt.visible = WindowManager.instance.canOpen(this.page.friendship);
    this.checkCBState();
    this.panelAlert.setWindowID(this.page.panelId);
    GlobalData.dispatcher.event("SPRINT_RANK_HUODONG_ALERT", true);
    this.ctrl.getGroupDataReq();
    // What the model already holds is drawn without waiting for an answer to the request.
    this.refreshGroupDate();
  }

  protected override onCloseed(): void {
    this.clearTimer(this, this.activityHandler);
    // The tweens go before their pictures, so that none moves a picture that has been destroyed.
    // Taking the pictures out with splice also leaves the list empty for the next opening.
    this.crits.removeAll();
    for (const crit of this.critImgs.splice(0)) crit.destroy();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.skills.destroy();
    this.bar.destroy();
    super.onDestroy();
  }

  // ---- the positions

  private refreshGroupDate(): void {
    const { model } = this.ctrl;
    const { level, active } = model.kind.redPoints;
    // This has to be read before setData, which runs updateViewData for the current head and so
    // sets shownType. While the position has no data, shownType stays 0 and the next refresh still
    // counts as the first.
    const isFirst = this.shownType === 0;
    const lights = POSITIONS.map((_, i) => [level[i] ?? "", active[i] ?? ""]);
    this.headGroup.setData({ selectIndexFuc: (type) => this.updateViewData(type), headVOList: headsOf(model, lights) });
    if (!this.canDo(this.type)) {
      const next = POSITIONS.find((type) => this.canDo(type));
      // The page leaves the current position only on the first drawing, so later news doesn't pull
      // the player away. If 1 has nothing to do but 2 has, it opens on 2; setting the index draws
      // the page again for that position.
      if (next && isFirst) this.headGroup.curSelectIndex = next;
    }
  }

  protected get type(): number {
    return this.headGroup.curSelectIndex;
  }

  private get position(): Position | null {
    return this.ctrl.model.getGroupDataByGroup(this.type);
  }

  private canDo(type: number): boolean {
    const { model } = this.ctrl;
    const at = model.getGroupDataByGroup(type);
    if (!at) return false;
    // With a member the question is whether the level can be raised; an empty position asks
    // whether somebody could be called to it.
    return at.groupMember > 0 ? model.checkGroupCanLevelUp(type, at.groupLevel) : model.getItemsByGroups(type) !== null;
  }

  private updateViewData(type: number): void {
    // This goes by the head group's index and not by the argument. Both agree because the group
    // stores its index before it calls back.
    const { position } = this;
    if (!position) return;
    const { cfg, kind } = this.ctrl.model;
    // The comparison needs the position of the previous drawing, so shownType and shownMember are
    // replaced at the very end.
    const isNew = type !== this.shownType;
    const { groupLevel, groupExp, groupMember, groupFight } = position;
    const member = cfg.getCfgByOccId(groupMember);
    const waiting = member ? null : this.ctrl.model.getItemsByGroups(type);
    const row = cfg.getLevelCfg(type, groupLevel);
    // Somebody who could be called appears in an empty position too, but faintly.
    this.showMember(member ?? waiting, !member);
    this.compPower.setValue(groupFight);
    this.levelTxt.text = `${PARTNER_TYPES[type - 1]}阵位　${groupLevel}级`;
    // Experience is capped at what the level needs: 300 of 250 shows as 250 of 250. Without a row
    // the bar gets 0 of 0.
    this.showExp(Math.min(groupExp, row?.nextNeedExp ?? 0), row?.nextNeedExp ?? 0, isNew);
    // The price stands in the row of the current level, yet it is shown only if there is a member
    // and a next level. Otherwise null hides both cost slots and the three level-up buttons.
    this.showCosts(member && cfg.getLevelCfg(type, groupLevel + 1) ? row : null);
    this.fullImg.visible = !!member && !cfg.getLevelCfg(type, groupLevel + 1);
    this.btnActive.visible = waiting !== null;
    const emptyText = waiting ? `「${waiting.name}」正等你相邀` : `此阵位还没有${kind.title}上阵`;
    // A tip from the model goes before the text about who is waiting or missing.
    this.emptyTxt.text = member ? "" : this.ctrl.model.getPositionTip(type) || emptyText;
    for (const [i, icon] of [this.positionSkill1, this.positionSkill2].entries()) this.showSkill(icon, position, i);
    // The second argument is true after a change of position or of member, and false when the same
    // one is merely redrawn.
    this.talk(member, isNew || groupMember !== this.shownMember);
    this.shownType = type;
    this.shownMember = groupMember;
  }

  private showMember(member: Member | null, isAway: boolean): void {
    this.nameImg.visible = member !== null;
    this.nameTxt.text = member?.name ?? "";
    this.model.visible = member !== null;
    this.model.alpha = isAway ? 0.45 : 1;
    if (member) this.freshClip(member.showId);
  }

  private freshClip(showId: number): void {
    this.model.reset(showId);
  }

  private showExp(exp: number, needed: number, isNew: boolean): void {
    this.bar.setProgress(exp, needed);
    // The light belongs to the position already on show. The flag is cleared in either case, so
    // switching heads later doesn't celebrate an old level-up.
    if (this.hasRisen && !isNew) this.bar.showBoundLightEffect();
    this.hasRisen = false;
  }

  private showCosts(row: PositionLevel | null): void {
    const [itemId = 0, count = 0] = row?.items ?? [];
    // The ordinary cost comes first and the special ones follow. Items [17130001, 2, 100] with
    // speItems [[17140001, 1]] fill both slots, with 2 of the first and 1 of the second; the 100
    // is not used here.
    const costs: Cost[] = [...(itemId > 0 ? [[itemId, count] as const] : []), ...(row?.speItems ?? [])];
    const slots: CostSlot[] = [this.cost1, this.cost2];
    for (const [i, slot] of slots.entries()) {
      const cost = costs[i];
      slot.visible = !!cost;
      if (cost) slot.setCost(cost);
    }
    // The slots in use are centred as a group, so a single cost stands in the middle.
    centerChainArr(this.costGroupObj.width, slots.slice(0, costs.length), COST_GAP);
    // An ordinary cost brings the single and the quick button; special costs alone bring btnSpe
    // instead; no cost hides all three.
    const isStep = itemId > 0;
    this.btnUpLevel.visible = this.btnQuickUpLevel.visible = isStep;
    this.btnSpe.visible = costs.length > 0 && !isStep;
  }

  private showSkill(icon: SkillIcon, { groupSkillList }: Position, place: number): void {
    // A place without a skill gives id 0, which hides its icon.
    const [id = 0, level = 0] = groupSkillList[place] ?? [];
    icon.visible = id > 0;
    if (id > 0) icon.setSkill([id, level, 0]);
  }

  // ---- what the player does

  private upLevel(auto: number): void {
    this.ctrl.upLevelReq(this.type, auto);
  }

  private onActiveClick(): void {
    // Who is waiting is asked again at the click, because the bag may have changed since the
    // drawing.
    const waiting = this.ctrl.model.getItemsByGroups(this.type);
    if (waiting) this.ctrl.gartnerActReq(waiting.occ);
  }

  private onBattleClick(): void {
    WindowManager.instance.openDialog(DEPLOYMENT, [this.page.deployment]);
  }

  private onFriendshipClick(): void {
    WindowManager.instance.open(this.page.friendship);
  }

  private onViewClick(): void {
    const { position } = this;
    // Position data may not have come yet, and an empty position has member 0; neither opens the
    // dialog.
    if (!position?.groupMember) return;
    const title = `${this.ctrl.model.kind.title}属性`;
    WindowManager.instance.openDialog(ATTRIBUTES, [title, position.groupAttrList, null]);
  }

  // ---- rankings

  private checkCBState(): void {
    const isRanked = rankFacts.isOpenFor(this.page.panelId);
    this.btn_chongbang.visible = this.txt_cbTime.visible = isRanked;
    if (!isRanked) return;
    // The first call fills in the text at once instead of a second later. If the ranking is over
    // already, the loop still starts, and its first tick clears it.
    this.activityHandler();
    this.timerLoop(SECOND, this, this.activityHandler);
  }

  private activityHandler(): void {
    // Without a running ranking the end is 0, which counts as over.
    const end = rankFacts.running()?.end ?? 0;
    const isOver = end < GlobalData.serverTime;
    this.txt_cbTime.text = isOver ? "已结束" : timeStampToHHMMSS(end);
    if (isOver) this.clearTimer(this, this.activityHandler);
  }

  private btnCBRankHandler(): void {
    const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
    // The sprint ranking goes first if both are open; with neither open the click does nothing.
    if (isOpen(SPRINT_RANKS)) WindowManager.instance.openByActionId(SPRINTS);
    else if (isOpen(SOARING_RANKS)) WindowManager.instance.openByActionId(SOARING_RANKS);
  }

  // ---- a lucky level-up

  private onGroupUpHandler({ upList }: { readonly upList: readonly number[] }): void {
    this.hasRisen = true;
    // Any level-up sets the flag, but the flying pictures need more than one entry in upList.
    if (upList.length > 1) for (let i = 0; i < CRITS; i++) this.addCrit(i);
  }

  private addCrit(i: number): void {
    const crit = new Image();
    // Even numbers use the first spot and picture, odd ones the second, so the ten pictures take
    // turns on two places.
    const spot = i % 2 === 0 ? this.critImg1 : this.critImg2;
    crit.skin = this.page.crits[i % 2] ?? "";
    crit.pos(spot.x, spot.y + CRIT_RISE);
    crit.alpha = 0;
    this.progressObj.addChild(crit);
    this.critImgs.push(crit);
    // The starts are 100 ms apart and each flight takes 500 ms: the first picture lands after 500
    // ms, the tenth starts at 900 and lands at 1400.
    new Tween(crit, this.crits)
      .to({ y: spot.y, alpha: 1 }, CRIT_MS)
      .easing(Easing.Circular.Out)
      .delay(i * CRIT_STEP_MS)
      .onComplete(() => {
        // The picture leaves the list before it is destroyed, so that closing doesn't destroy it a
        // second time.
        this.critImgs.splice(this.critImgs.indexOf(crit), 1);
        crit.destroy();
      })
      .start();
  }
}
