/*
 * Connects the server's purchase record with RechargeModel: requstData asks for it, and the
 * subscription made in setup passes each reply on.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { askRecharged, type Recharged, recharged } from "./messages";
import { RechargeModel } from "./RechargeModel";

export class RechargeCtrl extends BaseCtrl {
  static get instance(): RechargeCtrl {
    return BaseCtrl.single(RechargeCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(recharged, this, update);
  }

  override requstData(): void {
    Channel.instance.publish(askRecharged);
  }
}

/**
 * Looks the model up for each record instead of binding one instance when subscribing.
 */
const update = (record: Recharged): void => RechargeModel.instance.getRechargeInfoReply(record);
