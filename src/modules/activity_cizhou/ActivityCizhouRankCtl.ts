/*
 * Receives the cross-server rankings and opens a window for those that have ended. Setup asks for
 * the list of ended rankings; each one named there is then asked for, and its rows lead through
 * the checks into a queue. The queue shows one window at a time, and closing it brings the next.
 * What has been told is kept in the device storage under the rank type, with the end as its value.
 */
import { deviceStorage } from "../../base/deviceStorage";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { onceOnField } from "../../game/scene/onceOnField";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { WindowManager } from "../core/WindowManager";
import { GUILD_RANK } from "../fivewalk/realm";
import { PlayerModel } from "../player/PlayerModel";
import { EndedKind, endedRankings } from "../soaring_rank/endedRankings";
import { ActivityCizhouCtl } from "./ActivityCizhouCtl";
import { ActivityCizhouModel } from "./ActivityCizhouModel";
import * as messages from "./messages";

const LEVEL = 100;
const ENDED_RANK = 736;
const keyOf = (rankType: number): string => `CizhouRankModel|${rankType}`;
const ended = (rankType: number) => ActivityCizhouModel.instance.getEndedRank(rankType);

/** Hears every ranking over all servers, and tells players once who has won one that has ended. */
export class ActivityCizhouRankCtl extends BaseCtrl {
  static get instance(): ActivityCizhouRankCtl {
    return BaseCtrl.single(ActivityCizhouRankCtl);
  }

  /** Those whose end waits to be told. */
  private ids: number[] = [];
  /**
   * True from the moment a ranking leaves the queue until its window reports that it was closed.
   */
  private tanFlag = false;

  override setup(): void {
    Channel.instance
      .subscribe(messages.crossRank, this, this.GetCrossActivityRankReply)
      .subscribe(messages.endedRanks, this, this.GetActivityEndRankIdReply);
    // Gives the window for ended rankings its texts and data. The functions read the model when
    // they are called, so they can be registered before any reply has come.
    endedRankings.set(EndedKind.allServers, {
      title: "排行结算",
      lists: (rankType) => [[rankType, `${DataCfg.getCfgById("rank_type", rankType)?.name ?? ""}排行`]],
      holderOf(rankType, rank) {
        const row = ended(rankType)?.[2].find(([, , , , place]) => place === rank);
        return row ? { id: row[0], name: row[2] } : null;
      },
      rewardsOf: (rankType, rank) => RankEmailCfg.instance.getRankItem(rankType, rank),
      own: (rankType) => ({ rank: ended(rankType)?.[3] ?? 0, value: `积分：${ended(rankType)?.[4] ?? 0}` }),
    });
    // Asked last, when the subscriptions that receive the answer are in place.
    this.GetActivityEndRankId();
  }

  override dispose(): void {
    this.ids = [];
    // A flag left standing would keep tanRank from ever opening another window.
    this.tanFlag = false;
  }

  GetActivityEndRankId(): void {
    Channel.instance.publish(messages.askEndedRanks);
  }

  private GetActivityEndRankIdReply([ended]: Replied<typeof messages.endedRanks>): void {
    ActivityCizhouModel.instance.GetActivityEndRankIdReply(ended);
    // The list is already in the model at this point, so the end of each ranking is known when its
    // rows arrive.
    for (const [rankType] of ended) this.getCrossActivityRank(rankType);
  }

  getCrossActivityRank(rankType: number): void {
    ActivityCizhouCtl.instance.getCrossActivityRank(rankType);
  }

  private GetCrossActivityRankReply(reply: Replied<typeof messages.crossRank>): void {
    // This type is left out entirely: it is neither stored in the model nor told.
    if (reply[0][0] === GUILD_RANK) return;
    ActivityCizhouModel.instance.GetCrossActivityRankReply(reply);
    const [[rankType, rows]] = reply;
    // A ranking without rows is stored as well, but there is no winner to tell of.
    if (rows.length > 0) this.cizhouRankBeforeAlert(rankType);
  }

  cizhouRankBeforeAlert(rankType: number): void {
    // Who fails here isn't queued; the check comes again with the next reply for this ranking.
    if (DeviceInfoManager.isIOSShenhe() || PlayerModel.instance.level < LEVEL) return;
    if (DataCfg.getCfgById("rank_type", rankType)?.lastRank !== 1) return;
    const model = ActivityCizhouModel.instance;
    // The history goes first, and its 0 for an unknown type lets the current list answer.
    const end = model.getHistoryEndRankTimeByType(rankType) || model.GetActivityEndRankTimeByType(rankType);
    if (end !== 0) this.tryTan(rankType, end);
  }

  /** Each end is told once on a device. */
  tryTan(rankType: number, end: number): void {
    const told = deviceStorage.get(keyOf(rankType));
    const toldEnd = Number.parseInt(told ?? "", 10);
    // Goes on if nothing is stored or if the stored end is earlier. With 100 stored, an end of 200
    // is told and an end of 100 is not. A stored 0 or a value that isn't a number counts as told.
    if (told !== null && !(toldEnd !== 0 && toldEnd < end)) return;
    this.pushData(rankType);
    this.tanRank();
  }

  pushData(rankType: number): void {
    // The same ranking can be answered several times before its turn comes, and must still stand
    // in the queue once.
    if (!this.ids.includes(rankType)) this.ids.push(rankType);
  }

  /** One at a time. Who hasn't been reborn yet hears of them later: they stay in the queue. */
  tanRank(): void {
    const [rankType] = this.ids;
    // Checked before anything is taken out, so a ranking that can't be shown now keeps its place.
    if (rankType === undefined || this.tanFlag || PlayerModel.instance.eraLevel < 1) return;
    this.tanFlag = true;
    this.ids.shift();
    const end = ended(rankType)?.[1] ?? 0;
    // Written as the ranking leaves the queue, so a further reply for the same end doesn't queue
    // it again.
    deviceStorage.set(keyOf(rankType), `${end}`);
    onceOnField(() => WindowManager.instance.open(ENDED_RANK, [rankType, () => this.CloseCizhouRankDialog()]));
  }

  private CloseCizhouRankDialog(): void {
    this.tanFlag = false;
    this.tanRank();
  }
}
