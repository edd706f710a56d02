/*
 * Carries the flower messages between the channel and the rest of the module. The getters only
 * send requests; answers come back through the handlers that `setup` subscribes. Records,
 * receivers and details are stored in the model and announced by an event without data, while
 * servers, found players and helpers travel inside the event and are kept nowhere here.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import * as messages from "./messages";

/** Sends flowers, and asks who has sent and received them. */
export class ActivityCizhouFlowerGameCtrl extends BaseCtrl {
  static get instance(): ActivityCizhouFlowerGameCtrl {
    return BaseCtrl.single(ActivityCizhouFlowerGameCtrl);
  }

  /**
   * Has to run before the first request, since answers are heard only through these subscriptions.
   */
  override setup(): void {
    // Looked up anew for each reply, so that `setup` itself does not create the model.
    const model = (): ActivityCizhouFlowerGameModel => ActivityCizhouFlowerGameModel.instance;
    const { dispatcher } = GlobalData;
    Channel.instance
      .subscribe(messages.flowersSent, this, ([code]: Replied<typeof messages.flowersSent>) => {
        // Every code goes through here, but only 0 raises the success event that makes the gift
        // dialog refresh.
        codeDispose(code, "赠送成功");
        if (code === 0) dispatcher.event("ActivityCizhouFlowerSendSuccess");
      })
      .subscribe(messages.servers, this, ([servers]: Replied<typeof messages.servers>) =>
        dispatcher.event("ActivityCizhouFlowerServerInfo", [servers]),
      )
      .subscribe(messages.found, this, ([players]: Replied<typeof messages.found>) =>
        dispatcher.event("ActivityCizhouFlowerSeachPlayerName", [players]),
      )
      .subscribe(messages.records, this, (records: Replied<typeof messages.records>) => {
        // Stored before the event, because listeners read the model as soon as they hear it.
        model().historyInfo = records;
        dispatcher.event("ActivityCizhouFlowerHistoryInfo");
      })
      .subscribe(messages.receivers, this, ([list, own, period, end]: Replied<typeof messages.receivers>) => {
        // `Object.assign` does not check these names against the model's fields: a misspelt key
        // would compile and leave the real field unchanged.
        Object.assign(model(), { receiveRankListInfo: list, receiveVal: own, SendRankId: period, endTime: end });
        dispatcher.event("ActivityCizhouFlowerReceiveRankInfo");
      })
      .subscribe(messages.details, this, ([details]: Replied<typeof messages.details>) => {
        // The newest first, in case somebody has been asked for twice.
        model().receiveRankDetailInfo = [...details, ...(model().receiveRankDetailInfo ?? [])];
        dispatcher.event("ActivityCizhouFlowerRankDetailInfo");
      })
      .subscribe(messages.helpers, this, (helpers: messages.Helpers) =>
        dispatcher.event("ActivityCizhouFlowerHelpRankInfo", [helpers]),
      )
      .subscribe(messages.flowersCame, this, () => dispatcher.event("ActivityCizhouFlowerSend"));
  }

  /**
   * The result comes back as `flowersSent`, which carries a code but not the receiver.
   */
  getSendFlowerToSomeOne(roleId: number, count: number): void {
    Channel.instance.publish(messages.sendFlowers, [roleId, count]);
  }

  getServerInfo(): void {
    Channel.instance.publish(messages.askServers);
  }

  getPlayerInfo(serverId: number, name: string): void {
    Channel.instance.publish(messages.search, [serverId, name]);
  }

  getHistoryInfo(roleId: number): void {
    Channel.instance.publish(messages.askRecords, [roleId]);
  }

  getReceiverRankInfo(): void {
    Channel.instance.publish(messages.askReceivers);
  }

  getRankDetialInfo(roleIds: readonly number[]): void {
    // The ids form a single list field, hence the array within an array.
    Channel.instance.publish(messages.askDetails, [roleIds]);
  }

  getSenderRank(receiver: number): void {
    Channel.instance.publish(messages.askHelpers, [receiver]);
  }
}
