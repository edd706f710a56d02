/*
 * Stands between the network and the red packet windows. Most replies go into RedBagModel, which
 * raises events that open panels listen for. The methods that ask for something only send a
 * request; the answer comes back through the subscriptions made in setup. The server can also
 * announce a change, and then the whole list is asked for again.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { codeDispose, noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { RedBagModel } from "./RedBagModel";

/**
 * Number of RedBagAwardDialog in the feature's window list.
 */
const AWARD = 1312;
const [PACKETS, RAIN] = [80000, 80020];

/** Opens red packets, and puts them up. */
export class RedBagCtrl extends BaseCtrl {
  static get instance(): RedBagCtrl {
    return BaseCtrl.single(RedBagCtrl);
  }

  override setup(): void {
    // The class, not its instance: the handlers fetch the instance when a message comes.
    const [channel, model] = [Channel.instance, RedBagModel];
    channel.subscribe(messages.packets, this, (info) => model.instance.setDate(info));
    channel.subscribe(messages.packetOpened, this, this.ReqGiveRedEnvelopeInfoRely);
    channel.subscribe(messages.log, this, (lines) => model.instance.setOther(lines));
    channel.subscribe(messages.rain, this, (rain) => model.instance.setTotal(rain));
    channel.subscribe(messages.packetCaught, this, this.ReqRedEnvelopeDoPointRely);
    channel.subscribe(messages.packetGiven, this, ([code]) => codeDispose(code, "红包已派发"));
    channel.subscribe(messages.packetsChanged, this, this.ReqRedEnvelopeInfo);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => model.instance.checkRP());
    // Asked after subscribing, so that the answers find their handlers.
    this.ReqRedEnvelopeInfo();
    this.ReqRedEnvelopeShowInfo();
  }

  override redDotInit(): void {
    // One function gathers both points, for the server page and for the guild page.
    RedPointCtrl.instance.registerFuncIDPropertys(PACKETS, ["redBagRp", "redBagFactionRp"]);
    RedPointCtrl.instance.registerFuncIDProperty(RAIN, "redPointRp");
  }

  ReqRedEnvelopeInfo(): void {
    Channel.instance.publish(messages.askPackets, []);
  }

  ReqGiveRedEnvelope(uid: number): void {
    Channel.instance.publish(messages.openPacket, [uid]);
  }

  ReqRedEnvelopeLog(): void {
    Channel.instance.publish(messages.askLog, []);
  }

  ReqRedEnvelopeShowInfo(): void {
    Channel.instance.publish(messages.askRain, []);
  }

  /** Catches a packet of the rain. */
  ReqRedEnvelopeDoPoint(): void {
    Channel.instance.publish(messages.catchPacket, []);
  }

  ReqUseRedEnvelopeItem(itemId: number): void {
    Channel.instance.publish(messages.givePacket, [itemId]);
  }

  /** Opens the best of the packets that wait; false without one. */
  openFake(): boolean {
    const packet = RedBagModel.instance.firstOfSummit;
    if (packet) this.ReqGiveRedEnvelope(packet[0]);
    // True tells only that a request went out; the reply may still carry an error code.
    return packet !== null;
  }

  private ReqGiveRedEnvelopeInfoRely(opened: messages.Opened): void {
    noticeError(opened[0]);
    if (opened[0] !== 0) return;
    // Must precede openDialog, as the dialog fills itself from the model's award.
    RedBagModel.instance.setAward(opened);
    WindowManager.instance.openDialog(AWARD);
  }

  private ReqRedEnvelopeDoPointRely([code, ingots]: Replied<typeof messages.packetCaught>): void {
    noticeError(code);
    // Passes on the ingots alone; what is left to catch comes with the rain message.
    if (code === 0) GlobalData.dispatcher.event("REDBAG_CAUGHT", ingots);
  }
}
