/*
 * Sends the requests of the six sects and takes in the replies. A reply with data goes into
 * SixSectsModel, then the red points are worked out again, and where an event follows it comes
 * last, so that listeners find everything up to date. A reply with only a code changes no data
 * here; it is reported, and on 0 it may show the rise in strength or send an event. Changes in the
 * bag lead to the same checks, which read the model, the bag and the config tables.
 */
import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { getPropCountById } from "../common/costs";
import { compareGear } from "../common/items";
import { getRandomInt } from "../common/numbers";
import { DataCfg } from "../config/DataCfg";
import { POWER_SKILL, SixKarmaCfg, SOUL_SKILL } from "../config/SixKarmaCfg";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { codeDispose } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { WarDisplayCtrl } from "../warDisplay/WarDisplayCtrl";
import type { SectPosition } from "./messages";
import * as messages from "./messages";
import { SixSectsModel } from "./SixSectsModel";
import { cheapestStep, isPieceFor, SECT_BAG } from "./sectRules";

/**
 * The first id decides whether the sects are asked for at all; the other three carry red points.
 */
const [SECTS, GEAR, ELIXIRS, ADVANCEMENT] = [93000, 901610, 901611, 901612];
const GEAR_RP = "SixSectsJueBingRP";
const FIRST_RP = "SixSectsUnlockRP";
const ELIXIRS_RP = "SixSectsFaXiangRP";
const CULTIVATION_RP = "SixSectsXiuLianRP";
/**
 * The order here is also the order of `refineRedData`.
 */
const ELIXIR_TYPES = [1, 2, 3, 4] as const;
/**
 * Lowest and highest type for a random draw, not a list of types. The ranges 1 to 3 and 4 to 6 do
 * not meet, so a draw from each can't give the same sect twice.
 */
const LOWER_HALF = [1, 3] as const;
const UPPER_HALF = [4, 6] as const;

/**
 * Code 0 means success.
 */
type Done = readonly [code: number];

/** Speaks with the server for the six sects, and knows what can be done for them next. */
export class SixSectsCtrl extends BaseCtrl {
  static get instance(): SixSectsCtrl {
    return BaseCtrl.single(SixSectsCtrl);
  }

  /** The elixirs that can be taken now. */
  refineRedData: readonly number[] = [];

  private get model(): SixSectsModel {
    return SixSectsModel.instance;
  }

  override setup(): void {
    // Elixirs found before a new setup no longer count.
    this.refineRedData = [];
    Channel.instance
      .subscribe(messages.cultivation, this, this.onSixdaoXiuLianDataReply)
      .subscribe(messages.rankRaised, this, this.onSixdaoXiuLianReply)
      .subscribe(messages.tasks, this, this.onSixdaoTaskReply)
      .subscribe(messages.stageFinished, this, this.onSixdaoFinishTaskReply)
      .subscribe(messages.elixirs, this, this.onSixdaoDanYaoReply)
      .subscribe(messages.elixirTaken, this, this.onSixdaoEatDanYaoReply)
      .subscribe(messages.sects, this, this.onSixdaoEquipPosReply)
      .subscribe(messages.positionChanged, this, this.onSixdaoEquipPosNodeUpdate)
      .subscribe(messages.raised, this, this.onSixdaoEquipPosUpLevelReply)
      .subscribe(messages.worn, this, this.onSixdaoEquipPosOperationReply)
      .subscribe(messages.allWorn, this, this.onSixdaoOnkeyOnEquipReply)
      .subscribe(messages.unlocked, this, this.onSixdaoUnLockReply)
      .subscribe(messages.rewards, this, this.onSixdaoRewardReply)
      .subscribe(messages.rewardsClaimed, this, this.onSixdaoGiveRewardReply)
      .subscribe(messages.converted, this, this.onSixdaoChangeReply)
      .subscribe(messages.advanced, this, this.sixdaoEquipRankUpReply)
      .subscribe(messages.skillRaised, this, this.sixdaoSkillUpLvReply);
    // A fight brings many things at once.
    GlobalData.dispatcher.on("BAG_DATA_GOT", this, () => timer.callLater(this.model, this.model.checkJinjieRp));
    // The method is passed unbound, so the model goes along as its caller; with `this` it would
    // run on the controller.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this.model, this.model.checkJinjieRp));
    // Ranks, gear and elixirs are all weighed against the bag, so one change there can turn any of
    // these points.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this, this.checkBagRP));
    FuncOpenCtrl.instance.registeFuncReq(SECTS, messages.askSects);
  }

  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    // Two properties stand behind one function: something to improve, and what `getAlllock` tells.
    // They are set apart in `checkJueBingRP`.
    points.registerFuncIDPropertys(GEAR, [GEAR_RP, FIRST_RP]);
    points.registerFuncIDProperty(ELIXIRS, ELIXIRS_RP);
    points.registerFuncIDProperty(ADVANCEMENT, "SixSectsJinJieRP");
  }

  override requstData(): void {
    // While the function is closed nothing is asked, and the model stays as it is.
    if (FuncOpenModel.instance.getFuncIsOpen(SECTS)) Channel.instance.publish(messages.askSects);
  }

  // ---- requests

  reqSixdaoEquipPosOperation(type: number, position: number, uid: number): void {
    // The request leaves the model alone. Records enter it in this class only through
    // `onSixdaoEquipPosReply` and `onSixdaoEquipPosNodeUpdate`, so a window must not expect the
    // change right after this call.
    Channel.instance.publish(messages.wear, [type, position, uid]);
  }

  reqSixdaoOnkeyOnEquip(type: number): void {
    Channel.instance.publish(messages.wearAll, [type]);
  }

  reqSixdaoEquipPosUpLevel(type: number): void {
    Channel.instance.publish(messages.raise, [type]);
  }

  reqSixdaoUnLock(type: number): void {
    Channel.instance.publish(messages.unlock, [type]);
  }

  reqSixdaoSkillUpLv(type: number, kind: number): void {
    Channel.instance.publish(messages.raiseSkill, [type, kind]);
  }

  reqSixdaoEatDanYao(type: number): void {
    Channel.instance.publish(messages.takeElixir, [type]);
  }

  reqSixdaoEquipRankUp(advancementId: number, itemIds: readonly number[]): void {
    // The ids travel as one nested list, not as further fields of the message.
    Channel.instance.publish(messages.advance, [advancementId, itemIds]);
  }

  reqSixdaoReward(): void {
    Channel.instance.publish(messages.askRewards);
  }

  reqSixdaoGiveReward(): void {
    Channel.instance.publish(messages.claimRewards);
  }

  reqSsixdaoChange(from: number, to: number): void {
    Channel.instance.publish(messages.convert, [from, to]);
  }

  // ---- replies

  private onSixdaoXiuLianDataReply(rank: Replied<typeof messages.cultivation>): void {
    // Stored before the check, which reads the rank from the model.
    this.model.xiuLianData = rank;
    this.checkXiuLianRP();
  }

  private onSixdaoXiuLianReply([code]: Done): void {
    this.celebrate(code, "修炼成功");
  }

  private onSixdaoTaskReply(tasks: Replied<typeof messages.tasks>): void {
    this.model.task_tuple = tasks;
    // The cultivation point also stands for finished tasks, so new tasks need the same check.
    this.checkXiuLianRP();
  }

  private onSixdaoFinishTaskReply([code]: Done): void {
    // Reports the code without showing a rise, unlike the replies that go through `celebrate`.
    codeDispose(code, "领取成功");
  }

  private onSixdaoDanYaoReply(elixirs: Replied<typeof messages.elixirs>): void {
    this.model.dan_yao_tuple = elixirs;
    this.checkRefineRP();
    // Comes after the check, so that listeners read the new `refineRedData`.
    GlobalData.dispatcher.event("SIX_DAO_REFINE_REPLY");
  }

  private onSixdaoEatDanYaoReply([code]: Done): void {
    this.celebrate(code, "服用成功");
  }

  private onSixdaoEquipPosReply([sects]: Replied<typeof messages.sects>): void {
    // Takes the whole list, whereas `onSixdaoEquipPosNodeUpdate` changes a single position.
    this.model.setSects(sects);
    this.sectsChanged("SIX_DAO_EQUIP_POS_REPLY");
  }

  private onSixdaoEquipPosNodeUpdate([type, position, power]: Replied<typeof messages.positionChanged>): void {
    this.model.setPosition(type, position, power);
    this.sectsChanged("SIX_DAO_EQUIP_POS_NODE_UPDATE");
  }

  private sectsChanged(event: GameSignal): void {
    // Both points depend on the records just stored, and both are settled before the event goes
    // out.
    this.checkJueBingRP();
    this.model.checkJinjieRp();
    GlobalData.dispatcher.event(event);
  }

  private onSixdaoEquipPosUpLevelReply([code]: Done): void {
    this.celebrate(code, "升级成功");
  }

  private onSixdaoEquipPosOperationReply([code]: Done): void {
    // Wearing one piece and wearing all send the same event, so a listener need not care which it
    // was.
    this.tellOf(code, "操作成功", "SIX_DAO_EQUIP_POS_OPERATION_SUCCESS");
  }

  private onSixdaoOnkeyOnEquipReply([code]: Done): void {
    this.tellOf(code, "穿戴成功", "SIX_DAO_EQUIP_POS_OPERATION_SUCCESS");
  }

  private onSixdaoUnLockReply([code]: Done): void {
    this.celebrate(code, "解锁成功");
  }

  private onSixdaoRewardReply([ids]: Replied<typeof messages.rewards>): void {
    this.model.setRewards(ids);
    // Claimed rewards count in the gear point through `checkLevelRewardRp`, so it is worked out
    // again.
    this.checkJueBingRP();
    GlobalData.dispatcher.event("SIX_DAO_REWARD_REPLY");
  }

  private onSixdaoGiveRewardReply([code]: Done): void {
    codeDispose(code, "领取成功");
  }

  private onSixdaoChangeReply([code]: Done): void {
    this.tellOf(code, "转换成功", "SIX_DAO_CHANGE_SUCCESS");
  }

  private sixdaoEquipRankUpReply([code]: Replied<typeof messages.advanced>): void {
    this.tellOf(code, "进阶成功", "SIX_DAO_EQUIP_COMPOSE_SUCCESS");
  }

  private sixdaoSkillUpLvReply([code]: Done): void {
    this.celebrate(code, "升级成功");
  }

  /** What has made the player stronger shows by how much. */
  private celebrate(code: number, success: string): void {
    // Every code is passed on, failures included; only 0 goes further.
    codeDispose(code, success);
    if (code === 0) WarDisplayCtrl.instance.showRise();
  }

  private tellOf(code: number, success: string, event: GameSignal): void {
    this.celebrate(code, success);
    // On any other code no event is sent, so listeners may take it as a sign of success.
    if (code === 0) GlobalData.dispatcher.event(event);
  }

  // ---- red points

  checkBagRP(): void {
    this.checkXiuLianRP();
    this.checkJueBingRP();
    this.checkRefineRP();
  }

  checkXiuLianRP(): void {
    // Before the server has told of a rank this is undefined, and then only the tasks can light
    // the point.
    const [rank] = this.model.xiuLianData ?? [];
    const cfg = SixKarmaCfg.instance;
    // The price stands in the row of the present rank, but counts only if there is a next one:
    // rank 4 needs a row 5 and pays the first cost of row 4. At the last rank there is no cost,
    // which `isPaid` takes as no.
    const cost = rank !== undefined && cfg.getCfgRankById(rank + 1) ? cfg.getCfgRankById(rank)?.cost[0] : undefined;
    RedPointCtrl.instance.setRPProperty(CULTIVATION_RP, isPaid(cost) || this.checkTaskRp());
  }

  /** Whether all that the current stage asks for is done. */
  checkTaskRp(): boolean {
    const [stage] = this.model.task_tuple ?? [];
    // A stage counts only if another follows it, so the stage of the last row gives false however
    // far its tasks are.
    if (stage === undefined || !DataCfg.getCfgById("six_karma_task", stage + 1)) return false;
    const tasks = DataCfg.getCfgById("six_karma_task", stage)?.task ?? [];
    // `every` is true for an empty list, hence the check of the length: a stage without tasks is
    // not a finished one.
    return tasks.length > 0 && tasks.every(([kind, target]) => this.model.getTaskProgress(kind) >= target);
  }

  private checkRefineRP(): void {
    // Null, for no word from the server yet, becomes an empty list and turns the point off.
    this.refineRedData = this.searchUpgradeRefine() ?? [];
    RedPointCtrl.instance.setRPProperty(ELIXIRS_RP, this.refineRedData.length > 0);
    // The same point may stand for another elixir now.
    GlobalData.dispatcher.event("RED_POINT", ELIXIRS_RP);
  }

  /** The elixirs that can be taken; null before the server has told of any. */
  searchUpgradeRefine(): number[] | null {
    if (!this.model.dan_yao_tuple) return null;
    // Each type gives one entry or none, so the result holds just the types that are ready.
    return ELIXIR_TYPES.flatMap((type) => {
      // Only the first item of the row is looked at as the cost. A missing row or an empty list of
      // items leaves the type out.
      const row = SixKarmaCfg.instance.getCfgRefineById(type);
      const [cost] = row?.items ?? [];
      // `blessing` serves as the upper limit of the level: with 10, level 9 can still rise and
      // level 10 can't.
      const isReady = !!row && !!cost && this.model.getRefineLv(type) < row.blessing;
      return isReady && BagModel.instance.getItemCountById(cost[0]) >= cost[1] ? [row.type] : [];
    });
  }

  checkJueBingRP(): void {
    const points = RedPointCtrl.instance;
    // One sect with something to do is enough, and so is one level reward that waits to be
    // claimed.
    points.setRPProperty(
      GEAR_RP,
      this.model.equipPos.some((type) => this.canImprove(type)) || this.checkLevelRewardRp(),
    );
    points.setRPProperty(FIRST_RP, this.model.getAlllock());
  }

  /** Whether there is something to raise or to wear for a sect. */
  canImprove(type: number): boolean {
    // Stops at the first thing that holds, and the search through the bag for better pieces comes
    // last.
    return (
      this.canRaiseSkill(type, SOUL_SKILL) ||
      this.canRaiseSkill(type, POWER_SKILL) ||
      isPaid(this.getMinCostPostionLevelByType(type)) ||
      this.checkTypeBetterEquip(type)
    );
  }

  canRaiseSkill(type: number, kind: number): boolean {
    const { model } = this;
    // Compares levels only; no price is looked at here. The limit is the one the model gives for
    // now, so a skill at its limit may become ready again later.
    return model.getSkillLevelBySkillType(type, kind) < model.getSkillCurMaxLevelBySkillType(type, kind);
  }

  checkOneBetterEquip(type: number, record: SectPosition | null): boolean {
    // A position can be without a record, and then nothing counts as better for it.
    if (!record) return false;
    const [position, , wornId] = record;
    // Only a piece that compares as strictly better counts, so an equal one in the bag doesn't
    // light the point.
    return this.getCandidates(type, position).some(([itemId]) => compareGear(itemId, wornId) > 0);
  }

  checkTypeBetterEquip(type: number): boolean {
    return this.model.getPositions(type).some((record) => this.checkOneBetterEquip(type, record));
  }

  /** What lies in the bag for a position. */
  getCandidates(type: number, position: number) {
    // A bag that is not known yet is treated as empty.
    const held = BagModel.instance.getItemsByBagId(SECT_BAG) ?? [];
    return held.filter(([itemId]) => isPieceFor(itemId, type, position));
  }

  /** What the cheapest next level of a worn position costs. */
  getMinCostPostionLevelByType(type: number): readonly [itemId: number, count: number] | null {
    // Null when no position has a next step, which `isPaid` then reads as nothing to pay for.
    return cheapestStep(type, this.model.getPositions(type))?.cost ?? null;
  }

  checkLevelRewardRp(): boolean {
    // While `hasRewards` is false nothing can light. A row with task [3, 5] asks for three sects
    // with the soul skill at 5 or above, and counts until its id is marked as claimed. Missing
    // numbers are taken as 0, which any player meets.
    const { model } = this;
    return (
      model.hasRewards &&
      DataCfg.rows("six_karma_award").some(
        ({ id, task: [sects = 0, level = 0] }) =>
          !model.isLevelRewardGetted(id) && this.getHunJiNumByLevel(level) >= sects,
      )
    );
  }

  /** How many sects have their soul skill at a level or above. */
  getHunJiNumByLevel(level: number): number {
    // Goes through all sects in `equipPos`, with no check of whether they are unlocked.
    return this.model.equipPos.filter((type) => this.model.getSkillLevelBySkillType(type, SOUL_SKILL) >= level).length;
  }

  // ---- conversion

  /** Chooses what a conversion would most likely be wanted for. */
  setChangeKarma(): void {
    const { model } = this;
    // Keeps the order of `equipPos`, so with exactly two unlocked sects the earlier one becomes
    // the source and the later one the target.
    const open = model.equipPos.filter((type) => model.isUnlockKarma(type));
    const [first, second] = open;
    // With nothing unlocked the pair is random, one sect from each half.
    if (first === undefined) model.setChangeKarmas(getRandomInt(...LOWER_HALF), getRandomInt(...UPPER_HALF));
    else if (open.length === 2 && second !== undefined) model.setChangeKarmas(first, second);
    else {
      // Reached with one unlocked sect or with three and more. A single one is bound to be the
      // source.
      const from = anyOf(open);
      // With one unlocked sect the target comes from all the others, locked or not; with three or
      // more it comes from the unlocked ones. Leaving out `from` keeps a sect from being turned
      // into itself.
      const others = (open.length > 1 ? open : model.equipPos).filter((type) => type !== from);
      model.setChangeKarmas(from, anyOf(others));
    }
  }
}

/**
 * An empty list has nothing to pick, and the result is then 0.
 */
const anyOf = (types: readonly number[]): number => types[getRandomInt(0, types.length - 1)] ?? 0;

/**
 * No cost means no, not free: null and undefined stand for a step that doesn't exist. Holding
 * exactly the count is enough, so a cost of 5 is met by 5.
 */
const isPaid = (cost: readonly [itemId: number, count: number] | null | undefined): boolean =>
  !!cost && getPropCountById(cost[0]) >= cost[1];
