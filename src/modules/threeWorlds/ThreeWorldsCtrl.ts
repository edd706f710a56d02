/*
 * Asks the server for a boss's damage ranking and keeps the answer in ThreeWorldsModel, from where
 * the panels read it after an event.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { askBossRecord, bossRecord } from "./messages";
import { ThreeWorldsModel } from "./ThreeWorldsModel";

export class ThreeWorldsCtrl extends BaseCtrl {
  static get instance(): ThreeWorldsCtrl {
    return BaseCtrl.single(ThreeWorldsCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(bossRecord, this, ([record]) => {
      // Stored before the event goes out, because the event carries no data and its listeners read
      // the model.
      ThreeWorldsModel.instance.bossRankRecord = record;
      GlobalData.dispatcher.event("THREE_WORLDS_UPDATE_BOSS_RANK_RECORD");
    });
  }

  /**
   * Returns nothing: the answer arrives through the subscription made in setup, which therefore
   * has to run first.
   */
  getBossRankRecord(bossId: number): void {
    Channel.instance.publish(askBossRecord, [bossId]);
  }
}
