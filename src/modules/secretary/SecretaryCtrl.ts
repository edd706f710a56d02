/*
 * Connects the secretaries to the server. Requests go out through the channel, and the full state
 * that comes back is handed to SecretaryModel, which stores it and tells the views. Replies to a
 * raise or to a bond carry only a code, which goes to noticeError. Changes in the bag also lead to
 * a new check of the red dots.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import * as messages from "./messages";
import { SecretaryModel } from "./SecretaryModel";

export class SecretaryCtrl extends BaseCtrl {
  static get instance(): SecretaryCtrl {
    return BaseCtrl.single(SecretaryCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.secretaries, this, this.SecretaryInfoReply);
    channel.subscribe(messages.secretaryRaised, this, this.SecretaryAddLevelReply);
    channel.subscribe(messages.bondActivated, this, this.SecretaryTrammelReply);
    // What is held decides whether a level can be paid, so the dots depend on the bag too. The
    // check goes through callLater instead of running inside the event.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this, this.checkRP));
    // Asked for after the subscriptions above, so that the reply finds its handler.
    this.ReqSecretaryInfo();
  }

  override redDotInit(): void {
    SecretaryModel.instance.redDotInit();
  }

  ReqSecretaryInfo(): void {
    Channel.instance.publish(messages.askSecretaries);
  }

  ReqSecretaryAddLevel(id: number): void {
    Channel.instance.publish(messages.raiseSecretary, [id]);
  }

  ReqSecretaryTrammel(relationId: number): void {
    Channel.instance.publish(messages.activateBond, [relationId]);
  }

  private SecretaryInfoReply(value: messages.Secretaries): void {
    SecretaryModel.instance.secretaryInfoReply(value);
  }

  /**
   * Nothing in the model changes here; a new level shows only when the next full state arrives.
   */
  private SecretaryAddLevelReply([code]: readonly [code: number]): void {
    noticeError(code);
  }

  private SecretaryTrammelReply([code]: readonly [code: number]): void {
    noticeError(code);
  }

  private checkRP(): void {
    SecretaryModel.instance.checkRP();
  }
}
