import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { miniGameFacts } from "./facts";
import { MiniGameModel } from "./MiniGameModel";
import * as messages from "./messages";

/** Tells the server which levels of the mini-games are passed. The games themselves are played by the client alone. */
export class MiniGameCtrl extends BaseCtrl {
  static get instance(): MiniGameCtrl {
    return BaseCtrl.single(MiniGameCtrl);
  }

  /** What the server has not answered yet: whoever wins while the line is lost tells it again. */
  private untold: readonly [game: number, level: number] | null = null;

  override setup(): void {
    Channel.instance
      .subscribe(messages.rewardList, this, () => {})
      .subscribe(messages.levelPassed, this, this.gamePassLevelReply)
      .subscribe(messages.passed, this, this.gameLevelInfoReply);
    miniGameFacts.hasReward = (game, level) => MiniGameModel.instance.hasReward(game, level);
    miniGameFacts.gamePassLevelReq = (game, level) => this.gamePassLevelReq(game, level);
    this.tell();
    this.gameLevelInfoReq();
  }

  override redDotInit(): void {
    MiniGameModel.instance.redDotInit();
  }

  gamePassLevelReq(gameId: number, level: number): void {
    const isOnItsWay = this.untold?.[0] === gameId && this.untold[1] === level;
    this.untold = [gameId, level];
    if (!isOnItsWay) this.tell();
  }

  private tell(): void {
    if (this.untold) Channel.instance.publish(messages.passLevel, this.untold);
  }

  gameLevelInfoReq(): void {
    Channel.instance.publish(messages.askPassed);
  }

  gamePassLevelReply([code]: readonly [code: number]): void {
    this.untold = null;
    noticeError(code);
  }

  private gameLevelInfoReply([list]: readonly [list: messages.Passed]): void {
    MiniGameModel.instance.passedLevels = list ?? [];
  }
}
