import type { RowOf } from "../../../content/table";
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { alert } from "../common/alerts";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { MarriageAllTaskCfg, MarriageTaskCfg } from "../config/marriageTables";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SPOUSE_TIP } from "../onlineTip/onlineTips";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { MarriageContests } from "./contest/MarriageContests";
import { PROPOSAL_TOKEN } from "./items";
import type * as messages from "./messages";
import { TaskState } from "./messages";

const MARRIAGE = 400;
const GIFT = 1;
const BOUGHT = 1;
/** The day of the server on which this device has reminded its player last. */
const REMINDED_ON = "MarriagePublish";
const REMIND_AFTER_MS = 1000;
/** The bag may still change with what the server has just told. */
const CHECK_AFTER_MS = 600;

/** A step of a group of lifetime tasks, with how far the couple is. */
export type LifetimeStep = readonly [row: RowOf<"marriage_all_task">, task: messages.LifetimeTask | null];

/** The player's marriage as the server has told it last; who has no partner yet has one too. */
export class MarriageModel extends MarriageContests {
  static get instance(): MarriageModel {
    return ModulesUtil.getInstance(MarriageModel);
  }

  /** Those who look for a partner. */
  AllDateUselist_get: readonly messages.PoolEntry[] = [];
  /** New couples that the player hasn't been told of. */
  readonly marriageNoticeList: (readonly [messages.ShowRow, messages.ShowRow])[] = [];
  private _isFirstLogin = true;

  get AllDate(): messages.CoupleData | null {
    return this.data;
  }

  set AllDate(data: messages.CoupleData | null) {
    this.data = data;
    this.keepChildren();
    this.InitializeFaZhen(data?.[5] ?? null);
    this.trials = data?.[7] ?? [];
    GlobalData.dispatcher.event("MARRIAGE_UPDATE");
    GlobalData.dispatcher.event("MAGIC_WEAPON_UPDATE");
    if (this._isFirstLogin) this.checkShowPublishTip();
    this.checkGiftRP();
    timer.after(CHECK_AFTER_MS, this, this.checkRP);
  }

  /** Takes in how far the couple has come in its contests. */
  keepContests(sparring: messages.Sparring, trials: readonly messages.Trial[]): void {
    this._MarriageQieCuoData.UpdateData(sparring);
    this.trials = trials;
    this.checkMarriageSparringRP();
  }

  /** Whether there is a partner, and his name; without one the player is shown where to look. */
  checkMarriage(isAsked = true): [isMarried: boolean, partner: string] {
    if (this.checkHasPartner()) return [true, this.getLoveName()];
    if (isAsked) {
      const look = (): void => WindowManager.instance.openByActionId(MARRIAGE);
      alert("温馨提示", "该玩法需要有伴侣才能参与，是否前往发布求缘？", [look], []);
    }
    return [false, ""];
  }

  taskOutMarriageNotice(): readonly [messages.ShowRow, messages.ShowRow] | undefined {
    return this.marriageNoticeList.shift();
  }

  /** Who has no partner is reminded of it once a day. */
  private checkShowPublishTip(): void {
    this._isFirstLogin = false;
    const { openDay, actorId } = PlayerModel.instance;
    const key = `${REMINDED_ON}${actorId}`;
    if (Number.parseInt(deviceStorage.get(key) ?? "", 10) === openDay) return;
    timer.after(REMIND_AFTER_MS, this, this.remindToPublish);
    deviceStorage.set(key, `${openDay}`);
  }

  private remindToPublish(): void {
    if (!FuncOpenModel.instance.getFuncIsOpen(MARRIAGE) || this.checkHasPartner()) return;
    WindowManager.instance.open(SPOUSE_TIP);
  }

  // ---- tasks

  Task_get(taskId: number): messages.DailyTask | undefined {
    return this.data?.[6].find(([id]) => id === taskId);
  }

  /** The step that each group of tasks is at, with how far the couple has come in it. */
  getForeverTaskList(): LifetimeStep[] {
    const cfg = MarriageAllTaskCfg.instance;
    const records = new Map((this.data?.[13] ?? []).map((task) => [task[0], task]));
    return cfg.getGroupKeyArr().flatMap((group): LifetimeStep[] => {
      const rows = cfg.getTasksByGroup(group);
      const [first, last] = [rows[0], rows.at(-1)];
      if (!first || !last) return [];
      const current = rows.find(({ taskID }) => (records.get(taskID)?.[1] ?? TaskState.claimed) < TaskState.claimed);
      const task = records.get((current ?? last).taskID);
      return [task ? [current ?? last, task] : [first, null]];
    });
  }

  // ---- red points

  /** After the server or the bag has told something new. */
  checkRP(): void {
    if (!this.data) return;
    this.marriagebeList();
    this.checkGiftRP();
    this.checkRingRankRP();
    this.checkRingSkinRP();
    this.checkChildBattleRP();
    this.checkChildStarRP();
    this.checkMarriageTaskRP();
    this.checkMarriageSparringRP();
  }

  /** Somebody has proposed; or a token waits to be used. */
  marriagebeList(): void {
    const points = RedPointCtrl.instance;
    points.setRPProperty("marriagebeList", (this.data?.[8].length ?? 0) > 0);
    const hasToken = BagModel.instance.getItemCountById(PROPOSAL_TOKEN) > 0;
    points.setRPProperty("marriageItemList", !this.data?.[1] && hasToken);
  }

  checkMarriageTaskRP(): void {
    const isClaimable = (state = 0): boolean => state === TaskState.claimable;
    const rows = MarriageTaskCfg.instance.getCfgs();
    const points = RedPointCtrl.instance;
    points.setRPProperty(
      "marriageTask",
      rows.some(({ taskID }) => isClaimable(this.Task_get(taskID)?.[1])),
    );
    points.setRPProperty(
      "marriageForeverTask",
      (this.data?.[13] ?? []).some(([, state]) => isClaimable(state)),
    );
  }

  isGiftBought = (giftId: number): boolean =>
    this.data?.[9].some(([id, state]) => id === giftId && state === BOUGHT) ?? false;

  private checkGiftRP(): void {
    const [itemId = 0, count = 0] = DataCfg.getCfgById("qingyuan_gift", GIFT)?.cost[0] ?? [];
    const isLit = itemId > 0 && !this.isGiftBought(GIFT) && getPropCountById(itemId) >= count;
    RedPointCtrl.instance.setRPProperty("cumulate4RP", isLit);
  }
}
