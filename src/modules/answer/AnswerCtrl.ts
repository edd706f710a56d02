/*
 * Passes the quiz messages on to AnswerModel, sends the player's answers and builds the final
 * ranking. It also keeps the red point up to date, which needs both an open quiz and a guild.
 * Answers come from AnswerUnitModel, which watches where the role stands.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CommonRankResultPnlInfo } from "../result/CommonRankResultPnlInfo";
import { AnswerModel } from "./AnswerModel";
import { AnswerUnitModel } from "./AnswerUnitModel";
import * as messages from "./messages";

export const [QUIZ, QUIZ_SCENE, QUIZ_MAP, GUILDS] = [472, 60, 3101, 3] as const;
const RESULT = 1220;
const OPEN = 2;

/** Speaks with the server of the quiz of the guilds. */
export class AnswerCtrl extends BaseCtrl {
  static get instance(): AnswerCtrl {
    return BaseCtrl.single(AnswerCtrl);
  }

  /**
   * The question and answer sent last, kept by FamilyAnswer.
   */
  questionId = 0;
  answer = 0;

  override setup(): void {
    const model = (): AnswerModel => AnswerModel.instance;
    Channel.instance
      .subscribe(messages.question, this, (info: Replied<typeof messages.question>) => {
        // An assignment that does more than store: the model's setter also tells the views by an
        // event.
        model().FamilyQuestionInfo = info;
      })
      .subscribe(messages.hanging, this, (info: Replied<typeof messages.hanging>) => {
        model().FamilyQuestionMemeInfo = info;
      })
      .subscribe(messages.quizRewards, this, (info: Replied<typeof messages.quizRewards>) => {
        model().FamilyQuestionRewardsInfo = info;
      })
      .subscribe(messages.quizOver, this, this.FamilyQuestionEndInfo);
    // Leaving the quiz stops the watch on the role and clears what the model knows of the quiz.
    jiazuFacts.leaveQuiz = () => AnswerUnitModel.instance.setListeners(false);
    RedPointCtrl.instance.registerFuncIDProperty(QUIZ, "answerRP");
    GlobalData.dispatcher.on("DUNGEON_SCENE_STATE_UPDATE", this, this.checkRP);
    // Either the quiz or the player's guild can change last, so both events lead to the same
    // check.
    GlobalData.dispatcher.on("JIAZU_SELF_RES", this, this.checkRP);
  }

  FamilyAnswer(questionId: number, answer: number): void {
    Object.assign(this, { questionId, answer });
    Channel.instance.publish(messages.answerQuestion, [questionId, answer]);
  }

  /** Who of the guilds has won, and what their places bring. */
  FamilyQuestionEndInfo(): void {
    // The message is only the signal here, and the ranking itself comes from PlayerRankingModel.
    const rows = PlayerRankingModel.instance.getFamilyRankByType(GUILDS, 0);
    const info = new CommonRankResultPnlInfo();
    info.setHeader(["排名", "帮会", "奖励"], "帮会排行", "本次排行");
    // Stays at rank 0 with 0 points when the player's guild is not among the rows.
    let own: readonly [rank: number, points: number] = [0, 0];
    for (const [rank, guild, { rewards }] of RankEmailCfg.instance.getFamilyRankListData(GUILDS, rows, 1)) {
      // A place that no guild has taken is left out of the list.
      if (!guild) continue;
      const [id, name, points] = guild;
      info.rankList.push([rank, name, rewards]);
      if (id === jiazuFacts.guildId()) own = [rank, points];
    }
    // The pair is spread into the first two arguments, so its order of rank and then points must
    // hold.
    info.setMyRank(...own, "帮会积分");
    WindowManager.instance.open(RESULT, [GUILDS, info]);
  }

  private checkRP(): void {
    // As long as nothing is known of the scene, the state counts as 0 and the red point stays off.
    const [, , state = 0] = DungeonModel.instance.getCopySceneStateByType(QUIZ_SCENE) ?? [];
    RedPointCtrl.instance.setRPProperty("answerRP", state === OPEN && jiazuFacts.guildId() !== "");
  }
}
