/*
 * Keeps the last known state of both plates and the lists of wins, and derives from them the next
 * task, what is left in a pool and the red points. Each receiving method stores first and sends
 * its event last, so listeners read the new values. Only the second plate has tasks and limited
 * pools.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import type { Win, Wins } from "../cizhouDraw/messages";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { BaopanCfg, type PlateTask } from "../config/BaopanCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { PlateReward, plates } from "./messages";

export const [QIANKUN, TIANYUAN] = [1, 2];

/** How the treasure plates stand. */
export class ActivityBaoPanModel {
  static get instance(): ActivityBaoPanModel {
    return ModulesUtil.getInstance(ActivityBaoPanModel);
  }

  progress = 0;
  /**
   * Pools nobody has drawn from may be absent; leftOf counts them as 0 used.
   */
  countArr: readonly (readonly [pool: number, used: number])[] = [];
  extraVal = 0;
  rewardId = 0;
  rewardList: readonly PlateReward[] = [];
  /**
   * Both maps are keyed by plate type and filled together from one message.
   */
  private readonly all = new Map<number, readonly Win[]>();
  private readonly own = new Map<number, readonly Win[]>();

  getAllTaskRewards(): readonly PlateTask[] {
    return BaopanCfg.instance.tasksOf(TIANYUAN);
  }

  /** The next reward for the spirit of the draws. */
  get nextTask(): PlateTask | undefined {
    // Takes the first task whose id is above the last one claimed, so the tasks must come in
    // rising order: with ids 1, 2, 3 and rewardId 2 it gives 3. Undefined once all are claimed.
    return this.getAllTaskRewards().find(({ taskId }) => taskId > this.rewardId);
  }

  get isTaskDue(): boolean {
    return this.nextTask !== undefined && this.extraVal >= this.nextTask.rewardCount;
  }

  /**
   * With a limit of 20 and 6 used it gives 14. The limit is that of the second plate, whichever
   * plate is being shown.
   */
  leftOf(pool: number): number {
    return BaopanCfg.instance.limitOf(TIANYUAN, pool) - (this.countArr.find(([id]) => id === pool)?.[1] ?? 0);
  }

  winsOf(type: number, isOwn: boolean): readonly Win[] {
    return (isOwn ? this.own : this.all).get(type) ?? [];
  }

  receiveGetPlateInfoReply([luck, used, spirit, lastTask]: Replied<typeof plates>): void {
    this.progress = luck;
    this.countArr = used;
    this.extraVal = spirit;
    this.rewardId = lastTask;
    // Comes after the four fields, because isTaskDue reads extraVal and rewardId.
    this.CheckRP();
    GlobalData.dispatcher.event("BAOPAN_INFO_UPDATE");
  }

  /** The same message brings the wins of the festival's stones. */
  receiveGetPlateServerRecordReply([all, type, own = []]: Wins): void {
    // Wins without a plate type belong to no list here and are dropped.
    if (!type) return;
    this.all.set(type, all);
    this.own.set(type, own);
    GlobalData.dispatcher.event("BAOPAN_SERVER_LOG_UPDATE");
  }

  CheckRP(): void {
    const canDraw = (type: number): boolean => {
      // A plate without a configured cost falls back to a price of 0, which the next line takes as
      // "can't draw" and not as free.
      const [[material = 0, price = 0] = []] = BaopanCfg.instance.getCfg(type)?.cost ?? [];
      return price > 0 && getPropCountById(material) >= price;
    };
    RedPointCtrl.instance.setRPProperty("QianKunBaoPanRp", canDraw(QIANKUN));
    RedPointCtrl.instance.setRPProperty("TianYuanBaoPanRp", canDraw(TIANYUAN) || this.isTaskDue);
  }
}
