/*
 * Connects the golden body messages to the model and keeps the red dot current. Full states,
 * whether asked for or pushed, go into the model, which announces them to the views. Requests to
 * refine or rise carry no state back: their replies hold a code alone, and a code other than 0 is
 * shown as an error.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { GoldBodyModel } from "./GoldBodyModel";
import * as messages from "./messages";

type Code = readonly [code: number];

const GOLD_BODY = 901020;

export class GoldBodyCtrl extends BaseCtrl {
  static get instance(): GoldBodyCtrl {
    return BaseCtrl.single(GoldBodyCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.goldBody, this, this.getSoulInfoReply);
    channel.subscribe(messages.goldBodyChanged, this, (info) => GoldBodyModel.instance.updateSoulInfo(info));
    channel.subscribe(messages.bodyRefined, this, this.refineSoulReply);
    channel.subscribe(messages.bodyRisen, this, this.riseSoulReply);
    // Ores and coins come with every monster.
    for (const event of ["PLAYER_UPDATE_XINGMANG", "FUNC_OPEN_UPDATE", "BAG_UPDATE"] as const) {
      // The check is put off through callLater rather than run inside the event, since these
      // events come often and it looks at the cost of one body after another.
      GlobalData.dispatcher.on(event, this, () => timer.callLater(this, this.redPointControl));
    }
    // Asked last, when the handlers above are already in place for the answer.
    channel.publish(messages.askGoldBody);
  }

  override redDotInit(): void {
    // Ties the function id to the same property that the model sets in checkRefineCanTraining.
    RedPointCtrl.instance.registerFuncIDProperty(GOLD_BODY, "goldBodyRP");
  }

  redPointControl(): void {
    GoldBodyModel.instance.checkRefineCanTraining();
  }

  refineSoul(type: number): void {
    Channel.instance.publish(messages.refineBody, [type]);
  }

  riseSoul(): void {
    Channel.instance.publish(messages.riseBody);
  }

  private getSoulInfoReply([refine, rise, attrs]: messages.GoldBodyInfo): void {
    GoldBodyModel.instance.dataInit(refine, rise, attrs);
  }

  /**
   * Success needs no step here: levels change only when a full state reaches the model's dataInit.
   */
  private refineSoulReply([code]: Code): void {
    if (code !== 0) noticeError(code);
  }

  private riseSoulReply([code]: Code): void {
    if (code === 0) this.redPointControl();
    else noticeError(code);
  }
}
