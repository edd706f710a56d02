/*
 * Carries the hall's requests and replies and keeps its red dots up to date. A reply goes into
 * HallOfFrameModel first, then the dots are set, then the views are told by
 * UPDATE_HALL_SHAME_CROSS. The dots depend on both the model and the bag, so a bag update sets
 * them again.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { HallOfFrameModel } from "./HallOfFrameModel";
import { Action, askHall, hall, sendToHall, sentToHall } from "./hallMessages";

const CATEGORIES = [1, 2, 3, 4];
const FIRST_SHOWN = 4;
const HALL = 901762;
const ENTRY = "halloffameRP";
const POINTS = { message: "halloffameRP$1", like: "halloffameRP2", stone: "halloffameRP3" } as const;

export class HallOfFrameCtrl extends BaseCtrl {
  static get instance(): HallOfFrameCtrl {
    return BaseCtrl.single(HallOfFrameCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(hall, this, this.onUpdateHallShameCross)
      .subscribe(sentToHall, this, this.onSendHallShameMessageReply);
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.setRedDot);
    // Asks for one category only. Until a view asks for others, checkHasUser can find no more than
    // this one.
    this.reqHallShameCrossData(FIRST_SHOWN);
  }

  /** The entry's point stands first: that of the messages hangs below it. */
  override redDotInit(): void {
    RedPointCtrl.instance.setRPProperty(ENTRY, false);
    RedPointCtrl.instance.registerFuncIDPropertys(HALL, [ENTRY, POINTS.like, POINTS.stone]);
  }

  reqHallShameCrossData(category: number): void {
    Channel.instance.publish(askHall, [category]);
  }

  /**
   * The index picks a ready message; likes and stones are sent with 0.
   */
  sendHallShameMessage(index: number, category: number, kind: number, anonymous: number): void {
    Channel.instance.publish(sendToHall, [index, category, kind, anonymous]);
  }

  checkHasUser(): boolean {
    return CATEGORIES.some((category) => HallOfFrameModel.instance.getHallShameUser(category) !== null);
  }

  setRedDot(): void {
    const points = RedPointCtrl.instance;
    const hasUser = this.checkHasUser();
    const canPay = (kind: number): boolean => {
      // Only the first cost entry counts. A kind without one gives [0, 0], and the test for item >
      // 0 keeps its dot off. With a cost of 3, holding 2 gives false and holding 3 gives true.
      const [item, count] = DataCfg.getCfgById("hall_shame_message", kind)?.cost[0] ?? [0, 0];
      return item > 0 && BagModel.instance.getItemCountById(item) >= count;
    };
    points.setRPProperty(POINTS.message, hasUser && HallOfFrameModel.instance.canWrite);
    points.setRPProperty(POINTS.like, hasUser && canPay(Action.like));
    points.setRPProperty(POINTS.stone, hasUser && canPay(Action.stone));
  }

  private onUpdateHallShameCross(reply: Replied<typeof hall>): void {
    // Must come first: the dots and the listeners of the event read the model.
    HallOfFrameModel.instance.UpdateHallShameCross(reply);
    this.setRedDot();
    GlobalData.dispatcher.event("UPDATE_HALL_SHAME_CROSS");
  }

  private onSendHallShameMessageReply([code]: readonly [code: number]): void {
    // Success updates nothing here; new records and counts come with a `hall` reply.
    if (code !== 0) noticeError(code);
  }
}
