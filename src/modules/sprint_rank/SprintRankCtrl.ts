/*
 * Connects the server's messages about the sprints with SprintRankModel and lends the model's
 * answers to others. Replies flow from the channel into the model; the two requests go out without
 * content, and what the server tells comes back through the subscriptions, so setup has to run
 * before anything is asked. The model is looked up at each use, not kept.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { PlayerModel } from "../player/PlayerModel";
import { EndedKind, endedRankings } from "../soaring_rank/endedRankings";
import { sprintRankFacts } from "./facts";
import * as messages from "./messages";
import { SprintRankModel } from "./SprintRankModel";
import { BY_POWER_FROM, rankedLines } from "./types";

/** Asks how the rankings by power stand. */
export class SprintRankCtrl extends BaseCtrl {
  static get instance(): SprintRankCtrl {
    return BaseCtrl.single(SprintRankCtrl);
  }

  override setup(): void {
    const model = () => SprintRankModel.instance;
    Channel.instance
      .subscribe(messages.sprint, this, (told) => model().updateInfo(told))
      .subscribe(messages.sprintRanks, this, (told) => model().getInfo(told))
      .subscribe(messages.endedSprint, this, (told) => model().GetSprintRankBeforeReply(told));
    // Filled in place, so that whoever has imported the shared object gets the real answers. Until
    // then ranking() gives NO_RANKING and ask() does nothing.
    Object.assign(sprintRankFacts, { ranking: () => model().ranking(), ask: () => this.getSprintRankBaseInfo() });
    const placed = () => model().ended?.[3] ?? [];
    endedRankings.set(EndedKind.sprint, {
      title: "冲榜结算",
      lists: (type) => [[type, rankedLines[type]?.name ?? ""]],
      // The type is ignored, because just the ranking that ended last is kept.
      holderOf(_type, rank) {
        const node = placed().find(([place]) => place === rank);
        return node ? { id: node[3], name: node[1] } : null;
      },
      // Type 3 asks for its rewards under 2403.
      rewardsOf: (type, rank) => RankEmailCfg.instance.getRankItem(BY_POWER_FROM + type, rank),
      // Rank 0 means that the player wasn't placed.
      own: () => ({
        rank: placed().find((node) => node[3] === PlayerModel.instance.actorId)?.[0] ?? 0,
        value: `战力：${model().ended?.[1] ?? 0}`,
      }),
    });
  }

  getSprintRankBaseInfo(): void {
    Channel.instance.publish(messages.askSprint);
  }

  getSprintRankAllInfo(): void {
    Channel.instance.publish(messages.askSprintRanks);
  }
}
