import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { PlayerModel } from "../player/PlayerModel";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { teamBattleFacts } from "../teamBattle/facts";
import { LadderModel } from "./LadderModel";
import * as messages from "./messages";
import { LADDER, LADDER_SCENE } from "./places";

const SEARCH = 207;

export class LadderCtrl extends BaseCtrl {
  static get instance(): LadderCtrl {
    return BaseCtrl.single(LadderCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const { dispatcher } = GlobalData;
    channel.subscribe(messages.ladder, this, (ladder) => LadderModel.instance.take(ladder));
    channel.subscribe(messages.ranking, this, this.updateRanks);
    channel.subscribe(messages.awardClaimed, this, ([code]) => codeDispose(code, "领取成功"));
    channel.subscribe(messages.log, this, this.updateLog);
    channel.subscribe(messages.final, this, this.updateFinal);
    channel.subscribe(messages.searchAnswered, this, ([code]) => noticeError(code));
    channel.subscribe(messages.searchState, this, this.updateSearch);
    dispatcher.on("DUNGEON_SCENE_STATE_UPDATE", this, () => LadderModel.instance.updateRp());
    dispatcher.on("SCENE_ENTER", this, this.enterScene);
    FuncOpenCtrl.instance.registeFuncReq(LADDER, messages.askLadder);
    LadderModel.instance.registTime();
    channel.publish(messages.askLadder);
  }

  getTiantiRank(): void {
    PlayerRankingCtrl.instance.ask(messages.askRanking);
  }

  /** Who waits for his team is asked first. */
  async reqBeginMatch(): Promise<void> {
    if (teamBattleFacts.isWaiting() && !(await teamBattleFacts.leave())) return;
    Channel.instance.publish(messages.search);
  }

  stopMatch(): void {
    Channel.instance.publish(messages.stopSearch);
  }

  getTiantiJoinAward(award: number): void {
    Channel.instance.publish(messages.claimAward, [award]);
  }

  /** The log opens with its answer. */
  getLog(): void {
    Channel.instance.publish(messages.askLog);
  }

  ReqTiantiRankTop(): void {
    PlayerRankingCtrl.instance.ask(messages.askFinal);
  }

  private updateRanks([ranks, first]: readonly [LadderModel["ranks"], LadderModel["topUserShowInfo"]]): void {
    Object.assign(LadderModel.instance, { ranks, topUserShowInfo: first });
    GlobalData.dispatcher.event("LADDER_RANKS_UPDATE");
  }

  private updateLog([fights]: readonly [readonly messages.Fight[]]): void {
    LadderModel.instance.tiantiLog = fights;
    GlobalData.dispatcher.event("LADDER_LOG_UPDATE");
  }

  private updateFinal(final: NonNullable<LadderModel["TiantiRankUserListReply"]>): void {
    LadderModel.instance.TiantiRankUserListReply = final;
    GlobalData.dispatcher.event("TIANTI_RANK_TOP_UPDATE");
  }

  private updateSearch(search: LadderModel["search"]): void {
    LadderModel.instance.search = search;
    if (search[0] === messages.Search.searching) WindowManager.instance.open(SEARCH);
    if (search[1]) DungeonModel.instance.setPvpRoleId(PlayerModel.instance.actorId, search[1][0]);
    GlobalData.dispatcher.event("TEAM_BATTLE_MATCH_STATE_UPDATE");
  }

  /** The opponent is here: nobody is looked for any more. */
  private enterScene(): void {
    if (SceneUtil.currScene !== LADDER_SCENE) return;
    LadderModel.instance.search = [messages.Search.stopped, null];
    WindowManager.instance.close(SEARCH);
  }
}
