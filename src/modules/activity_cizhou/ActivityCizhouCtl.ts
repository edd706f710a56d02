/*
 * Sends the requests for cross-server rankings and the first payment of the day, and passes the
 * payment replies to the model, the red dot and the windows. For the ranking on the main screen it
 * works in steps: an opened function asks for the rows, their arrival asks for the leader's look,
 * and the look goes back to the model. The rows themselves are received by ActivityCizhouRankCtl,
 * which stores them in the same model.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { CITY_RANKS } from "../main/rankFacts";
import { codeDispose } from "../notice/noticeError";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityCizhouModel, FAMILY_RANK } from "./ActivityCizhouModel";
import { cityRankFacts } from "./facts";
import * as messages from "./messages";

const [ALL_SERVERS, WAITING, FIRST_PAY] = [2, 1, 902235];

/** Asks for what the activities of a festival share. */
export class ActivityCizhouCtl extends BaseCtrl {
  static get instance(): ActivityCizhouCtl {
    return BaseCtrl.single(ActivityCizhouCtl);
  }

  override setup(): void {
    const model = (): ActivityCizhouModel => ActivityCizhouModel.instance;
    cityRankFacts.ranking = () => model().ranking();
    Channel.instance
      .subscribe(messages.firstDayPay, this, this.firstDayPayArrived)
      .subscribe(messages.firstDayPayClaimed, this, this.firstDayPayClaimed);
    const { dispatcher } = GlobalData;
    dispatcher.on("FUNC_OPEN_UPDATE", this, this.askFamilyRank);
    dispatcher.on("RANK_UPDATE", this, this.familyRankChanged);
    dispatcher.on("GET_ACTOR_RANK_SHOW_REPLY", this, () => {
      // The event carries nothing that is used here; the look and its owner are read from the
      // ranking model. They may belong to someone else than the leader, which setLook sorts out.
      const look = PlayerRankingModel.instance.rankShowRely;
      if (look) model().setLook(...look);
    });
  }

  override redDotInit(): void {
    // The property name must stay the same as the one set in firstDayPayArrived, or the dot no
    // longer follows the record.
    RedPointCtrl.instance.registerFuncIDProperty(FIRST_PAY, "rpCizhou_firstDayRP");
  }

  getCrossActivityRank(rankType: number): void {
    PlayerRankingCtrl.instance.ask(messages.askCrossRank, [rankType]);
  }

  activityFirstPayReq(): void {
    Channel.instance.publish(messages.askFirstDayPay);
  }

  activityFirstPayGiveReq(): void {
    Channel.instance.publish(messages.claimFirstDayPay);
  }

  /** The main screen shows who leads, whether its page has been opened or not. */
  private askFamilyRank(ids: readonly number[] = []): void {
    // Asks just when one of the two functions is in the list of the event. An event without a list
    // counts as an empty one and asks nothing.
    const isNew = ids.includes(CITY_RANKS) || ids.includes(FAMILY_RANK);
    if (isNew && FuncOpenModel.instance.getFuncIsOpen(CITY_RANKS)) {
      this.getCrossActivityRank(ActivityCizhouModel.instance.familyRankType);
    }
  }

  private familyRankChanged(rankType: number): void {
    const model = ActivityCizhouModel.instance;
    // RANK_UPDATE comes for other rankings too; those don't concern the main screen.
    if (rankType !== model.familyRankType) return;
    const { unseenFirst } = model;
    // 0 means that there is no leader or that the look is already known, so no request is
    // repeated.
    if (unseenFirst > 0) PlayerRankingCtrl.instance.getActorRankShow(ALL_SERVERS, unseenFirst);
    GlobalData.dispatcher.event("CITY_RANK_UPDATE");
  }

  private firstDayPayArrived(record: Replied<typeof messages.firstDayPay>): void {
    // Stored before the event, since the listening dialog reads the record from the model.
    ActivityCizhouModel.instance.evreyDayCharge = record;
    RedPointCtrl.instance.setRPProperty("rpCizhou_firstDayRP", record[3] === WAITING);
    GlobalData.dispatcher.event("ActivityCizhouEveryDayChargeInfoUpdata");
  }

  private firstDayPayClaimed([code]: Replied<typeof messages.firstDayPayClaimed>): void {
    // Handles the code alone. The stored record stays as it is until the next firstDayPay message.
    codeDispose(code, "领取成功");
  }
}
