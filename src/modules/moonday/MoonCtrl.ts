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

  override setup(): void {
    const sayHow =
      (done: string) =>
      ([code]: readonly [code: number]) =>
        codeDispose(code, done);
    Channel.instance
      .subscribe(messages.tasks, this, (award: messages.MoonTasks) => MoonModel.instance.setAward(award))
      .subscribe(messages.game, this, (data: messages.GameData) => MoonModel.instance.initData(data))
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
    Channel.instance.publish(messages.levelPassed, [level, score, isSweep]);
  }
}
