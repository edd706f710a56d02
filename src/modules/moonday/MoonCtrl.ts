import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { storeFacts } from "../store/facts";
import { buyTries } from "../store/messages";
import { MoonModel } from "./MoonModel";
import * as messages from "./messages";

/** Speaks with the server of the festival's tasks and its game. */
export class MoonCtrl extends BaseCtrl {
  static get instance(): MoonCtrl {
    return BaseCtrl.single(MoonCtrl);
  }

  /** A victory that the server has not counted yet, and the line on which it was reported. */
  private untold: { readonly triesLeft: number; readonly line: number; readonly report: () => void } | null = null;

  override setup(): void {
    const sayHow =
      (done: string) =>
      ([code]: readonly [code: number]) =>
        codeDispose(code, done);
    Channel.instance
      .subscribe(messages.tasks, this, (award: messages.MoonTasks) => MoonModel.instance.setAward(award))
      .subscribe(messages.game, this, this.gameDataReply)
      .subscribe(messages.tasksClaimed, this, sayHow("领取成功"))
      .subscribe(messages.triesBought, this, sayHow("购买成功"))
      .subscribe(messages.levelClaimed, this, sayHow("领取成功"));
    storeFacts.triesBought = () => MoonModel.instance.triesBought;
  }

  override redDotInit(): void {
    MoonModel.instance.redDotInit();
  }

  ActivityFestivalTaskReq(): void {
    Channel.instance.publish(messages.askTasks);
  }

  ActivityFestivalTaskGiveReq(): void {
    Channel.instance.publish(messages.claimTasks);
  }

  AvtivtyMiniGameDataReq(): void {
    Channel.instance.publish(messages.askGame);
  }

  AvtivtyMiniGameBuyTimesReq(count: number): void {
    Channel.instance.publish(buyTries, [count]);
  }

  AvtivtyMiniGameGiveReq(level: number): void {
    Channel.instance.publish(messages.claimLevel, [level]);
  }

  AvtivtyMiniGamePass(level: number, score: number, isSweep: boolean): void {
    const { triesLeft } = MoonModel.instance;
    const { connection: line } = Channel.instance;
    this.untold = { triesLeft, line, report: () => this.AvtivtyMiniGamePass(level, score, isSweep) };
    Channel.instance.publish(messages.levelPassed, [level, score, isSweep]);
  }

  /** A victory takes one of the tries. If none has gone when the line is back, the server has never heard of it. */
  private gameDataReply(data: messages.GameData): void {
    MoonModel.instance.initData(data);
    const { untold } = this;
    if (!untold) return;
    if (MoonModel.instance.triesLeft < untold.triesLeft) this.untold = null;
    else if (Channel.instance.connection !== untold.line) untold.report();
  }
}
