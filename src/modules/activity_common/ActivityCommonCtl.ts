/*
 * Turns server messages about activities into model state, red points and events, and sends the
 * requests of pages and dialogs. Most replies go through changed, which writes the model before
 * points and listeners read it. The first opening update that names such an activity sorts them by
 * kind, and until then the checks find nothing to do. Later updates compare with the set that ran
 * before, so only newly opened activities are asked about.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { tellIfLeft } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { windowRules } from "../core/windowRules";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityCommonModel, type ActivityState } from "./ActivityCommonModel";
import * as messages from "./messages";

/**
 * These values are compared with clientType from the config, so a number here must agree with the
 * table.
 */
enum Kind {
  strategy = 2,
  task = 3,
  rebate = 4,
  pack = 5,
  draw = 6,
  singlePay = 7,
  cumulatePay = 8,
  exchange = 10,
  crossRebate = 11,
}

/**
 * The two 1s belong to different fields: CLAIMED is the flag beside a task, CLAIMABLE the state of
 * a payment tier or single payment.
 */
const [FINISHED, CLAIMED, CLAIMABLE] = [2, 1, 1];

/**
 * Looks at the first cost only, and no cost counts as not held. With a cost of 5 and 4 in the bag
 * the answer is false, but true if the caller passes a count of 1.
 */
const holds = ([cost]: RowOf<"activity_common_carnival">["cost"], count = cost?.[1] ?? 0): boolean =>
  !!cost && BagModel.instance.getItemCountById(cost[0]) >= count;

/** Speaks for all activities that consist of rows alone: one request asks how one stands, one does something in it. */
export class ActivityCommonCtl extends BaseCtrl {
  static get instance(): ActivityCommonCtl {
    return BaseCtrl.single(ActivityCommonCtl);
  }

  /** The activities of each kind that has red points; null until the first list of what runs has come. */
  private _activityTypeMap: Map<number, number[]> | null = null;

  override setup(): void {
    // Null makes the next opening update go through initReqBaseData again. That path ignores the
    // old running set, which is replaced right after.
    this._activityTypeMap = null;
    // Writes the same bindings as initReqBaseData; for one window the later call wins.
    windowRules.bindPanel = (windowId, funcId) => ActivityCommonModel.instance.setBindPanel(windowId, funcId);
    Channel.instance
      .subscribe(messages.draw, this, this.onServerActivityBaseDraw)
      .subscribe(messages.tasks, this, this.onServerActivityBaseTask)
      .subscribe(messages.packs, this, this.onServerActivityBaseGift)
      .subscribe(messages.rebate, this, this.onServerActivityBaseRebate)
      .subscribe(messages.rebateGrown, this, this.onServerActivityUpdateRebate)
      .subscribe(messages.cumulatePay, this, this.onServerActivityBaseCumulatePay)
      .subscribe(messages.singlePay, this, this.onServerActivityBaseSinglePay)
      .subscribe(messages.operated, this, this.onServerActivityBaseOperateReply)
      .subscribe(messages.rankTime, this, this.onServerActivityBaseRankTime)
      .subscribe(messages.exchanges, this, this.onServerActivityBaseExchangeReply)
      .subscribe(messages.reserved, this, this.onServerActivityBaseEnterReply)
      .subscribe(messages.pool, this, this.onSeverActivityBasePoolValueReply)
      .subscribe(messages.drawShown, this, this.onSeverActivityBaseDrawShow);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.onFuncOpenUpdate);
    // Draw and exchange points depend on items held, so they must be checked when the bag changes,
    // not just on server messages.
    for (const event of ["BAG_ADD_ITEM", "BAG_REMOVE_ITEM"] as const) {
      GlobalData.dispatcher.on(event, this, this.onBagUpdate);
    }
  }

  /** Sorts the activities by kind, ties their windows to them, and asks how those stand that run. */
  initReqBaseData(): void {
    this._activityTypeMap = new Map();
    for (const { id, clientType } of ActionOpenCfg.instance.getActivityCommonCfg()) {
      const main = ActionOpenCfg.instance.getParentFuncID(id);
      // Without a parent there is no main id to send, so such an activity gets no binding, kind or
      // request.
      if (main <= 0) continue;
      const panelId = ActionOpenCfg.instance.templateOf(id)?.panelId;
      // Activities that share a panel overwrite each other here, and the last one in config order
      // stays bound.
      if (panelId) ActivityCommonModel.instance.setBindPanel(panelId, id);
      // Kinds 0 and 1 are left out of the map but still asked about. Ids keep config order, which
      // decides who has the last word on a shared point.
      if (clientType > 1) this._activityTypeMap.set(clientType, [...this.ofKind(clientType), id]);
      if (FuncOpenModel.instance.getFuncIsOpen(id)) this.reqServerActivityBase(main, id);
    }
  }

  reqServerActivityBase(mainFuncId: number, subFuncId: number): void {
    Channel.instance.publish(messages.askBase, [mainFuncId, subFuncId]);
  }

  reqServerActivityBaseOperate(mainFuncId: number, subFuncId: number, args: readonly number[] | null = null): void {
    Channel.instance.publish(messages.operate, [mainFuncId, subFuncId, args]);
  }

  reqPoolValue(mainFuncId: number, subFuncId: number): void {
    Channel.instance.publish(messages.askPool, [mainFuncId, subFuncId]);
  }

  // ---- what the server says

  private changed(subFuncId: number, changes: Partial<ActivityState>, checkRedPoint = (): void => {}): void {
    ActivityCommonModel.instance.update(subFuncId, changes);
    // Runs after the model is written, since the checks read from it, and before the event, so
    // listeners find both up to date. The checks are passed as bare methods and would lose their
    // this without call.
    checkRedPoint.call(this);
    GlobalData.dispatcher.event("SERVER_ACTIVITY_BASE_UPDATE", subFuncId);
  }

  private onServerActivityBaseDraw([sub, draw]: Replied<typeof messages.draw>): void {
    this.changed(sub, { draw, end: draw[1] }, this.checkDrawRP);
    GlobalData.dispatcher.event("SERVER_ACTIVITY_BASE_DRAW_REPLY", sub);
  }

  private onServerActivityBaseTask([sub, tasks]: Replied<typeof messages.tasks>): void {
    // Replaces the whole map, so a row that the message leaves out has no task info afterwards.
    this.changed(sub, { tasks: new Map(tasks) }, this.checkTaskRP);
  }

  private onServerActivityBaseGift([sub, gift, bought]: Replied<typeof messages.packs>): void {
    this.changed(sub, { gift, end: gift[1], counts: new Map(bought) }, this.checkPackRP);
    GlobalData.dispatcher.event("SERVER_ACTIVITY_BASE_GIFT_REPLY", sub);
  }

  private onServerActivityBaseRebate([sub, total, claimed, end]: Replied<typeof messages.rebate>): void {
    this.changed(sub, { total, claimed: new Set(claimed), end }, this.checkRebateRP);
  }

  private onServerActivityUpdateRebate([sub, total]: Replied<typeof messages.rebateGrown>): void {
    // Only the total is merged in; claimed rows and the end stay as the last full message left
    // them.
    this.changed(sub, { total }, this.checkRebateRP);
  }

  private onServerActivityBaseCumulatePay([sub, total, states, end]: Replied<typeof messages.cumulatePay>): void {
    // For this kind counts holds the state of each tier, not a number of purchases.
    this.changed(sub, { total, counts: new Map(states), end }, this.checkCumulatePayRP);
  }

  private onServerActivityBaseSinglePay([sub, singlePays, end]: Replied<typeof messages.singlePay>): void {
    this.changed(sub, { singlePays, end }, this.checkSinglePayRP);
  }

  private onServerActivityBaseOperateReply([code, sub]: Replied<typeof messages.operated>): void {
    // Success changes no state here; it only tells listeners.
    if (code === 0) GlobalData.dispatcher.event("SERVER_ACTIVITY_BASE_OPERATE_REPLY_SUCCESS", sub);
    else noticeError(code);
  }

  private onServerActivityBaseRankTime([sub, end]: Replied<typeof messages.rankTime>): void {
    this.changed(sub, { end });
    GlobalData.dispatcher.event("SERVER_ACTIVITY_BASE_RANK_REPLY", sub);
  }

  private onServerActivityBaseExchangeReply([sub, used, end]: Replied<typeof messages.exchanges>): void {
    this.changed(sub, { counts: new Map(used), end }, this.checkExchangeRP);
  }

  private onServerActivityBaseEnterReply([sub]: Replied<typeof messages.reserved>): void {
    // No field changes, but the update event still goes out to whoever listens.
    this.changed(sub, {});
  }

  private onSeverActivityBasePoolValueReply([sub, value]: Replied<typeof messages.pool>): void {
    // The value is passed on and not kept, so a listener that comes later has to ask again.
    GlobalData.dispatcher.event("SERVER_ACTIVITY_BASE_POOL_VALUE_REPLY", [sub, value]);
  }

  private onSeverActivityBaseDrawShow([sub, slot, rewards]: Replied<typeof messages.drawShown>): void {
    GlobalData.dispatcher.event("SERVER_ACTIVITY_BASE_DRAW_SHOW", [sub, slot, rewards]);
    tellIfLeft("SERVER_ACTIVITY_BASE_DRAW_SHOW", rewards);
  }

  // ---- red points

  private ofKind(kind: number): readonly number[] {
    // Before the first sorting this is empty, so an early bag event or reply sets no points.
    return this._activityTypeMap?.get(kind) ?? [];
  }

  /** Activities of one template share its point: the last one that runs decides. Answers whether the point is on. */
  private check(funcId: number, isOn: () => boolean): boolean {
    const rp = ActionOpenCfg.instance.templateOf(funcId)?.rp;
    // A closed activity returns before touching the point, so it cannot put out one that a running
    // activity of the same template has lit.
    if (!rp || !FuncOpenModel.instance.getFuncIsOpen(funcId)) return false;
    const value = isOn();
    RedPointCtrl.instance.setRPProperty(rp, value);
    return value;
  }

  checkDrawRP(): void {
    for (const id of this.ofKind(Kind.draw)) {
      // Passes 1, so a single item of the first cost is enough, whatever amount the config names.
      if (this.check(id, () => holds(ActivityCommonCfg.instance.getCfgCrad(id)?.cost ?? [], 1))) return;
    }
  }

  checkTaskRP(): void {
    const cfg = ActivityCommonCfg.instance;
    const isReady = (id: number, row: number): boolean => {
      // A row the server has not reported gives an empty list here, so its task is undefined and
      // not ready.
      const [task, claimed] = ActivityCommonModel.instance.getTaskInfo(id, row) ?? [];
      return task?.[1] === FINISHED && claimed !== CLAIMED;
    };
    for (const id of this.ofKind(Kind.task)) {
      this.check(id, () =>
        cfg.getTaskTypes(id).some((type) => cfg.getCfgsTask(id, type).some((row) => isReady(id, row.id))),
      );
    }
  }

  /** Only free packs tell of themselves. */
  checkPackRP(): void {
    for (const id of this.ofKind(Kind.pack)) {
      // With a limit of 1 the pack counts at 0 bought and no longer at 1. A missing limit reads as
      // 0, so such a pack never lights the point.
      const isFree = ({ id: row, buyLimit, rechargeId, costItem }: RowOf<"activity_common_pack">): boolean =>
        ActivityCommonModel.instance.getBuyGiftNum(id, row) < (buyLimit[1] ?? 0) &&
        rechargeId === 0 &&
        (costItem[0]?.[1] ?? 0) === 0;
      this.check(id, () => ActivityCommonCfg.instance.getCfgsPack(id).some(isFree));
    }
  }

  checkRebateRP(): void {
    const model = ActivityCommonModel.instance;
    // Both kinds keep their total and claimed rows in the same fields and use the same config
    // rows, so one check serves them.
    for (const id of [...this.ofKind(Kind.rebate), ...this.ofKind(Kind.crossRebate)]) {
      this.check(id, () =>
        ActivityCommonCfg.instance
          .getCfgsRebate(id)
          .some((row) => model.getTotalRebate(id) >= row.num && !model.getGettedRebate(id, row.id)),
      );
    }
  }

  checkCumulatePayRP(): void {
    const model = ActivityCommonModel.instance;
    for (const id of this.ofKind(Kind.cumulatePay)) {
      const rows = ActivityCommonCfg.instance.getCfgsCumulatePay(id);
      this.check(id, () => rows.some((row) => model.getCumulatePayState(id, row.id) === CLAIMABLE));
    }
  }

  checkSinglePayRP(): void {
    const model = ActivityCommonModel.instance;
    for (const id of this.ofKind(Kind.singlePay)) {
      // Rows without a reported payment give null, which the test below passes over.
      const rewards = ActivityCommonCfg.instance
        .getCfgsSinglePay(id)
        .map((row) => model.getSinglePayReward(id, row.id));
      this.check(id, () => rewards.some((reward) => reward && model.getSinglePayState(reward) === CLAIMABLE));
    }
  }

  checkExchangeRP(): void {
    const model = ActivityCommonModel.instance;
    for (const id of this.ofKind(Kind.exchange)) {
      // All three must hold: exchanges left, the row it waits for exchanged at least once, and the
      // full price in the bag.
      const canExchange = ({ id: row, num, condition, cost }: RowOf<"activity_common_carnival">): boolean =>
        model.getExchageCount(id, row) < num && model.isExchageUnlock(id, condition) && holds(cost);
      this.check(id, () => ActivityCommonCfg.instance.getCfgsCarnival(id).some(canExchange));
    }
  }

  private onBagUpdate(): void {
    this.checkDrawRP();
    this.checkExchangeRP();
  }

  /** Asks for what has opened since the last time, and takes the points of what has ended away. */
  private onFuncOpenUpdate(changed: readonly number[]): void {
    const cfg = ActionOpenCfg.instance;
    // Ids without a template are not handled here; if none remain, points and the running set stay
    // untouched.
    const common = changed.filter((id) => (cfg.getCfgById(id)?.templateId ?? 0) > 0);
    if (common.length === 0) return;
    // Must come before running is replaced, because askIfOpened compares with the activities that
    // ran before this update.
    if (!this._activityTypeMap) this.initReqBaseData();
    else for (const id of common) this.askIfOpened(id);
    // Built from the whole config rather than the changed ids, so ended activities drop out and
    // are asked about again if they reopen.
    this.running = new Set(cfg.getActivityCommonCfg().flatMap(({ id }) => (isOpen(id) ? [id] : [])));
    // Compares points, not ids: if 13 ends while 23 runs on the same template, their point is left
    // alone.
    const lasting = new Set([...this.running].map((id) => cfg.templateOf(id)?.rp));
    for (const { id } of cfg.getActivityCommonCfg()) {
      const rp = cfg.templateOf(id)?.rp ?? "";
      if (!lasting.has(rp)) RedPointCtrl.instance.setRPProperty(rp, false);
    }
    // This kind has no server state to read, so its point is on whenever it runs.
    for (const id of this.ofKind(Kind.strategy)) this.check(id, () => true);
  }

  private running: ReadonlySet<number> = new Set();

  private askIfOpened(id: number): void {
    const main = ActionOpenCfg.instance.getParentFuncID(id);
    if (main > 0 && isOpen(id) && !this.running.has(id)) this.reqServerActivityBase(main, id);
  }
}

/**
 * Stands below the class, which works because the methods that use it run only after the module
 * has loaded.
 */
const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
