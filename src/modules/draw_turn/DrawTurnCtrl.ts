/*
 * Carries the messages of the wheels between the server and the rest of the program. Requests go
 * out through the public methods; answers come back to the handlers bound in setup, which pass
 * data on to the model or raise an event, and show a notice for an error code. No request waits
 * for its answer, so callers learn of results only through the model and events.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { DrawTurnUnitCfg } from "../config/DrawTurnUnitCfg";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { DrawTurnModel } from "./DrawTurnModel";
import * as messages from "./messages";

/** Turns the wheels that go round by round. */
export class DrawTurnCtrl extends BaseCtrl {
  static get instance(): DrawTurnCtrl {
    return BaseCtrl.single(DrawTurnCtrl);
  }

  /**
   * Subscribes before the loop at the end asks for the state of each wheel, so that the answers
   * find their handlers.
   */
  override setup(): void {
    const channel = Channel.instance;
    const { instance: model } = DrawTurnModel;
    channel.subscribe(messages.turnRecord, this, (record: messages.TurnRecord) => model.setRecord(record));
    channel.subscribe(messages.rolled, this, this.DrawTurnRollRes);
    channel.subscribe(messages.jumped, this, this.DrawTurnJumpRes);
    channel.subscribe(messages.wishChosen, this, this.DrawTurnChooseUnitRes);
    channel.subscribe(messages.wins, this, ([log]: Replied<typeof messages.wins>) => model.setLog(log));
    // The red points are checked again whenever the bag changes, not only when a wheel does.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model.checkRP());
    RedPointCtrl.instance.registeOneFuncId("drawTurnRP", 902517);
    RedPointCtrl.instance.registeOneFuncId("petDrawTrunRP", 902518);
    for (const turnId of DrawTurnUnitCfg.instance.getTurnIds()) this.GetDataDrawTurn(turnId);
  }

  GetDataDrawTurn(turnId: number): void {
    Channel.instance.publish(messages.askTurn, [turnId]);
  }

  DrawTurnRollReq(turnId: number, count: number): void {
    Channel.instance.publish(messages.roll, [turnId, count]);
  }

  DrawTurnJumpReq(turnId: number): void {
    Channel.instance.publish(messages.jump, [turnId]);
  }

  DrawTurnChooseUnitReq(turnId: number, unitId: number): void {
    // An id of 0 means that nothing is selected; the player is told, and nothing is sent.
    if (!unitId) {
      SystemNoticeManager.instance.addNotice("没有选取心愿单", true);
      return;
    }
    Channel.instance.publish(messages.chooseWish, [turnId, unitId]);
  }

  DrawTurnRecordReq(turnId: number): void {
    // Noted before asking, because the handler of the answer passes the model only the log,
    // without a wheel number.
    DrawTurnModel.instance._id = turnId;
    Channel.instance.publish(messages.askWins, [turnId]);
  }

  private DrawTurnRollRes(result: messages.Roll): void {
    // The whole answer goes to the model, code included; on any other code the model stays
    // untouched.
    if (result[0] === 0) DrawTurnModel.instance.setRoll(result);
    else noticeError(result[0]);
  }

  private DrawTurnJumpRes([code]: Replied<typeof messages.jumped>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    // The answer is used only for its code, so the event tells listeners that a new round has
    // begun but brings no data.
    GlobalData.dispatcher.event("DRAW_TURN_NEXT_ROUND");
    SystemNoticeManager.instance.addNotice("进入下一轮");
  }

  private DrawTurnChooseUnitRes([code]: Replied<typeof messages.wishChosen>): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("选取成功");
    else noticeError(code);
  }
}
