/*
 * Connects the server's treasure messages with the model and starts the collecting. Replies are
 * written into the model first and announced by an event afterwards, so listeners read the new
 * numbers there. Collecting itself is left to CollectModel, which is told how many tries remain.
 */
import { GlobalData } from "../../base/GlobalData";
import { CollectModel } from "../../game/npc/CollectModel";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { DayDropTreasureModel } from "./DayDropTreasureModel";
import { dayDropTreasureFacts } from "./facts";
import * as messages from "./messages";

export class DayDropTreasureCtrl extends BaseCtrl {
  static get instance(): DayDropTreasureCtrl {
    return BaseCtrl.single(DayDropTreasureCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.treasures, this, this.GetRichesInfoReply)
      .subscribe(messages.treasuresChanged, this, this.UpdateRichesInfo)
      .subscribe(messages.nextTreasures, this, this.UpdateRichesCopy);
    // Asked only after the subscriptions, so that a handler is in place when the reply comes.
    this.getPayRewardInfo();
    const model = (): DayDropTreasureModel => DayDropTreasureModel.instance;
    model().registTime();
    // Replaces the default that gives two zeros. The ids are read from the model at each call and
    // not stored here.
    dayDropTreasureFacts.npcs = () => [model().xianLingId, model().xianFaId];
    // The check keeps the controller from being listed twice if setup runs again.
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
  }

  getPayRewardInfo(): void {
    Channel.instance.publish(messages.askTreasures);
  }

  /** The role opens one coffin of the kind after the other. */
  collect(npcId: number): void {
    // The first place holds the tries left. With 10 of 10 coffins opened it is 0, and a tap does
    // nothing.
    const [left] = DayDropTreasureModel.instance.getTimeInfo();
    if (left <= 0) return;
    // The limit is handed over before collecting starts, so the run begins with the current
    // number.
    CollectModel.instance.setRemainedTime(left);
    CollectModel.instance.collect([npcId], null, true);
  }

  leaveScene(): void {
    CollectModel.instance.stopCollect();
  }

  private GetRichesInfoReply([count]: Replied<typeof messages.treasures>): void {
    DayDropTreasureModel.instance.gatherCount = count;
    GlobalData.dispatcher.event("DAY_DROP_TREASURE_GATHERCOUNT_UPDATE");
  }

  /**
   * A pushed change carries the same single count as the reply, so it takes the same path.
   */
  private UpdateRichesInfo(body: Replied<typeof messages.treasuresChanged>): void {
    this.GetRichesInfoReply(body);
  }

  private UpdateRichesCopy([next, closeNum]: Replied<typeof messages.nextTreasures>): void {
    Object.assign(DayDropTreasureModel.instance, { nextRefreshTime: next, closeNum });
    GlobalData.dispatcher.event("DAY_DROP_TREASURE_UADATETIME_UPDATE");
  }
}
