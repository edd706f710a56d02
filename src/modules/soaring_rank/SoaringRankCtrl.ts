/*
 * Passes what the server tells about the ranking by points on to SoaringRankModel and sends the
 * player's requests. Answers come back through the subscriptions, so no request returns anything.
 * Setup also offers this ranking to others through two shared registries: soaringRankFacts gets
 * its current state, and endedRankings gets what EndedRankDialog and its rows need to show the
 * result.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { codeDispose } from "../notice/noticeError";
import { PlayerModel } from "../player/PlayerModel";
import { BY_POINTS_FROM, rankedLines } from "../sprint_rank/types";
import { EndedKind, endedRankings } from "./endedRankings";
import { soaringRankFacts } from "./facts";
import * as messages from "./messages";
import { SoaringRankModel } from "./SoaringRankModel";

const SOARING = 164;

/** Asks how the ranking by points stands. */
export class SoaringRankCtrl extends BaseCtrl {
  static get instance(): SoaringRankCtrl {
    return BaseCtrl.single(SoaringRankCtrl);
  }

  override setup(): void {
    const model = () => SoaringRankModel.instance;
    Channel.instance
      .subscribe(messages.soaringRank, this, (told) => model().getInfo(told))
      .subscribe(messages.soaring, this, (told) => model().getInfo2(told))
      .subscribe(messages.soaringChanged, this, (told) => model().updateInfo(told))
      .subscribe(messages.scoreTask, this, (told) => model().getInfoIntegral(told))
      .subscribe(messages.scoreTaskChanged, this, (told) => model().updateInfoIntegral(told))
      .subscribe(messages.scoreTaskClaimed, this, ([code]) => codeDispose(code, "领取成功"))
      .subscribe(messages.yesterday, this, (told) => model().GetFeishengRankHistory(told))
      .subscribe(messages.endedSoaring, this, (told) => model().GetFeishengRankBeforeReply(told));
    // The red point also depends on whether the function is open, so it has to be worked out again
    // when that changes, even if the server says nothing new about the ranking.
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, (ids) => {
      if (ids.includes(SOARING)) model().setRP();
    });
    // Handed over as a function, so each call reads the state of that moment.
    Object.assign(soaringRankFacts, { ranking: () => model().ranking() });
    // Everything is read from the model's ended when asked, so one registration serves each later
    // ranking. It offers exactly one list, hence the dialog shows a name and no tabs.
    endedRankings.set(EndedKind.soaring, {
      title: "积分冲榜结算",
      lists: (type) => [[type, rankedLines[type]?.name ?? ""]],
      // Null for a place nobody holds, which the row shows as vacant.
      holderOf(_type, rank) {
        const node = model().ended?.[3]?.find(([place]) => place === rank);
        return node ? { id: node[3], name: node[1] } : null;
      },
      // Rewards by points are filed under the type shifted by BY_POINTS_FROM.
      rewardsOf: (type, rank) => RankEmailCfg.instance.getRankItem(BY_POINTS_FROM + type, rank),
      // Finds the player by id among the placed; rank 0 tells the dialog that he isn't there.
      own: () => ({
        rank: model().ended?.[3]?.find((node) => node[3] === PlayerModel.instance.actorId)?.[0] ?? 0,
        value: `积分：${model().ended?.[1] ?? 0}`,
      }),
    });
  }

  /**
   * List and task are asked separately and answered by separate messages. The previous round isn't
   * asked for here, only when the panel switches to it.
   */
  override requstData(): void {
    this.getFeishengRank();
    Channel.instance.publish(messages.askScoreTask);
  }

  /** The whole list of today. */
  getFeishengRank(): void {
    Channel.instance.publish(messages.askSoaringRank);
  }

  getFeishengRankHistory(): void {
    Channel.instance.publish(messages.askYesterday);
  }

  getFeishengRankTaskReward(): void {
    Channel.instance.publish(messages.claimScoreTask);
  }
}
