/*
 * Carries the talk with the server for one kind of companion, with message names, events and
 * titles taken from `model.kind`, so that subclasses share the same flow. `setup` subscribes to
 * the replies, registers tips and currencies, and then asks for all data. Replies with lists go
 * straight into the model. Replies to an action carry a code, where 0 means success; they show
 * errors, announce the result through the dispatcher and usually ask for fresh lists instead of
 * patching the model.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { ACTIVATED, STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import type { StarUp } from "../growthDialogs/results";
import { showStarUp } from "../growthDialogs/results";
import { LEVEL_ROSE } from "../growthLine/successPictures";
import { registerTipModel } from "../item/tipModels";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerCurrency, registerWealth } from "../player/currencies";
import { type CompanionModel, Obstacle } from "./CompanionModel";
import type { CompanionMessages, EquipRaised, MemberHead, StarRaised, TalentRaised } from "./messages";

type Code = readonly [code: number];

/**
 * Dialog that `showActivated` opens for a newly gained member.
 */
const NEW_APPEARANCE = 252;
/**
 * Holds a text for each obstacle except `none`, which `upTalkent` has ruled out before it looks
 * here.
 */
const REASONS = {
  [Obstacle.points]: "攻击/防御/辅助天赋点不足",
  [Obstacle.top]: "已满级",
  [Obstacle.other]: "前置天赋条件不足",
};

/** Speaks with the server about partners or pets, and celebrates what has come of it. */
export abstract class CompanionCtrl<M extends MemberHead = MemberHead> extends BaseCtrl {
  abstract get model(): CompanionModel<M>;

  protected get messages(): CompanionMessages<M> {
    return this.model.kind.messages;
  }

  override setup(): void {
    const { messages } = this;
    const { materials, points, title } = this.model.kind;
    // The subscriptions stand before `askAll`, so that no answer can arrive without a handler.
    Channel.instance
      .subscribe(messages.positions, this, this.takePositions)
      .subscribe(messages.members, this, this.takeMembers)
      .subscribe(messages.positionRaised, this, this.positionRaised)
      .subscribe(messages.deployed, this, this.deployed)
      .subscribe(messages.starRaised, this, this.starRaised)
      .subscribe(messages.equips, this, this.takeEquips)
      .subscribe(messages.equipRaised, this, this.equipRaised)
      .subscribe(messages.talents, this, this.takeTalents)
      .subscribe(messages.talentRaised, this, this.talentRaised)
      .subscribe(messages.talentsReset, this, this.talentsReset);
    // What can be raised depends on the items owned, so both bag events check the red points
    // again.
    for (const change of ["BAG_DATA_GOT", "BAG_UPDATE"] as const) {
      GlobalData.dispatcher.on(change, this, this.bagUpdateHandler);
    }
    // Tips, wealth and points are registered as functions and thus read the model when asked, not
    // now, when it is still waiting for data.
    registerTipModel(materials, (id) => this.model.getItemTipInfo(id));
    registerWealth(title, () => this.model.getShenjia());
    for (const point of points) registerCurrency(point, (id) => this.model.getPetTalentPoint(id));
    this.askAll();
  }

  protected askAll(): void {
    this.getGroupDataReq();
    this.getDataReq();
    this.getEquip();
    this.getTalent();
  }

  protected bagUpdateHandler(): void {
    this.model.checkRP();
  }

  // ---- what is asked

  getGroupDataReq(): void {
    Channel.instance.publish(this.messages.askPositions);
  }

  getDataReq(): void {
    Channel.instance.publish(this.messages.askMembers);
  }

  getEquip(): void {
    Channel.instance.publish(this.messages.askEquips, []);
  }

  getTalent(): void {
    Channel.instance.publish(this.messages.askTalents, []);
  }

  /** One step or, with `auto` 1, as many as the level takes. Shows what is missing instead. */
  upLevelReq(type: number, auto: number): void {
    // A position without data counts as level 1. Without a row for the level nothing is sent.
    const level = this.model.getGroupDataByGroup(type)?.groupLevel ?? 1;
    const row = this.model.cfg.getLevelCfg(type, level);
    if (!row) return;
    // `items` is one flat pair, while `speItems` is a list of pairs. With [101, 5] and [[205, 1]]
    // the costs are [[101, 5], [205, 1]]; an item id of 0 leaves only the special ones.
    const [itemId = 0, count = 0] = row.items;
    const costs = itemId > 0 ? [[itemId, count] as const, ...row.speItems] : row.speItems;
    // Checks the price of a single step, even when `auto` asks for several.
    if (BagModel.instance.checkItemsEnough(costs, true, 0)) {
      Channel.instance.publish(this.messages.raisePosition, [type, auto]);
    }
  }

  /** Puts a member at a position. */
  abstract setReq(id: number, type: number): void;

  /** Activates a member or gives it the next star. */
  gartnerActReq(id: number, materials: readonly number[] | null = null): void {
    // For an activation `materials` stays null; an awakening lists one id per piece, repeated as
    // often as it is used.
    Channel.instance.publish(this.messages.raiseStar, [id, materials]);
  }

  upEquip(slot: number, id: number): void {
    // The message has the id first and the slot second, the reverse of the parameters.
    Channel.instance.publish(this.messages.raiseEquip, [id, slot]);
  }

  upTalkent(slotId: number): void {
    // The model checks first, so a talent that cannot rise gives its reason without a request.
    const obstacle = this.model.checkCanUpTalent(slotId);
    if (obstacle === Obstacle.none) Channel.instance.publish(this.messages.raiseTalent, [slotId]);
    else SystemNoticeManager.instance.addNotice(REASONS[obstacle], true);
  }

  resetTalkent(type: number): void {
    Channel.instance.publish(this.messages.resetTalents, [type]);
  }

  // ---- what the server says

  private takePositions([positions]: Replied<CompanionMessages["positions"]>): void {
    this.model.setGroupData(positions);
  }

  protected takeMembers([members]: Replied<CompanionMessages<M>["members"]>): void {
    this.model.setListData(members);
  }

  /**
   * The event goes out on success only, but the positions are asked for after a failure too, which
   * brings the view back in line with the server.
   */
  private positionRaised([code, upList]: Replied<CompanionMessages["positionRaised"]>): void {
    noticeError(code);
    if (code === 0) GlobalData.dispatcher.event(this.model.kind.events.positionRaised, { upList });
    this.getGroupDataReq();
  }

  /**
   * Success changes both who stands at the positions and the members, so both lists are asked for.
   */
  private deployed([code]: Code): void {
    noticeError(code);
    if (code !== 0) return;
    SystemNoticeManager.instance.addNotice("上阵成功");
    this.getDataReq();
    this.getGroupDataReq();
  }

  /**
   * Star 1 means that the member is new and gets the dialog for a new appearance; any higher star
   * gets the star dialog. The event comes last and goes out before the new lists arrive, so
   * listeners still find the old star in the model.
   */
  private starRaised(raised: StarRaised): void {
    const [code, id, star] = raised;
    noticeError(code);
    if (code !== 0) return;
    if (star === 1) this.showActivated(id);
    else showStarUp(this.getStarUp(id, star));
    this.findPlace(id, star);
    GlobalData.dispatcher.event(this.model.kind.events.starRaised, raised);
  }

  /** The list that tells of the new member is still on its way. */
  protected showActivated(id: number): void {
    const tip = this.model.getItemTipInfo(id);
    // The item of star 1 is the one that activates the member; 0 stands in when there is no row.
    const itemId = this.model.cfg.getStarCfg(id, 1)?.actItem[0] ?? 0;
    // The fields after the spread win over those of the tip, which still describes a member not
    // yet owned.
    if (tip) WindowManager.instance.openDialog(NEW_APPEARANCE, { ...tip, isActive: true, starLv: 1, itemId });
  }

  protected getStarUp(id: number, star: number): StarUp {
    const skill = this.model.cfg.getSkillOfStar(this.model.cfg.getStarCfg(id, star), star);
    // The title appears only if this star brings a skill, that is, an id above 0.
    return { star, skill, title: skill > 0 ? "被动激活" : "" };
  }

  /** Whoever can stand somewhere goes there at once; the answer to that brings the new lists. */
  protected findPlace(id: number, _star: number): void {
    // A type of 0 means no place for the member; then only the list of members is asked for.
    const type = this.model.checkCanBattle(id);
    if (type > 0) this.setReq(id, type);
    else this.getDataReq();
  }

  private takeEquips([equips, suits]: Replied<CompanionMessages["equips"]>): void {
    this.model.setEquipRes(equips, suits);
  }

  private equipRaised(raised: EquipRaised): void {
    // The second and third entries are skipped; listeners get the whole reply and can read them
    // there.
    const [code, , , star, count] = raised;
    noticeError(code);
    if (code !== 0) return;
    GlobalData.dispatcher.event(this.model.kind.events.equipRaised, raised);
    // Plays only when `count` has come back as 0; a feed that leaves a count is announced without
    // an effect. Star 1 counts as an activation.
    if (count === 0) SuccessEffectCtrl.instance.play(star === 1 ? ACTIVATED : STAR_GAINED);
    this.getEquip();
  }

  private takeTalents(body: Replied<CompanionMessages["talents"]>): void {
    this.model.setTalentRes(body);
  }

  /**
   * Unlike for stars and equipment, the event goes out after a failure too, so listeners must look
   * at the code. The talents are asked for in either case.
   */
  private talentRaised(raised: TalentRaised): void {
    const [code, , level] = raised;
    this.getTalent();
    GlobalData.dispatcher.event(this.model.kind.events.talentRaised, raised);
    noticeError(code);
    if (code === 0) SuccessEffectCtrl.instance.play(level === 1 ? ACTIVATED : LEVEL_ROSE);
  }

  /**
   * The talents are asked for even after a refusal, so the view shows what the server holds.
   */
  private talentsReset([code]: Code): void {
    noticeError(code);
    if (code === 0) SystemNoticeManager.instance.addNotice("重置成功");
    this.getTalent();
  }
}
