/*
 * Hands the talisman records from the server to FightTalismanModel and sends the wish to activate.
 * It subscribes before it asks, so the first reply finds its handler.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FightTalismanModel } from "./FightTalismanModel";
import * as messages from "./messages";

const TALISMANS = 240;

export class FightTalismanCtrl extends BaseCtrl {
  static get instance(): FightTalismanCtrl {
    return BaseCtrl.single(FightTalismanCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.talismans, this, (info) => FightTalismanModel.instance.getTalismanInfoReply(info));
    // Success passes in silence: the records change only through the talismans reply.
    channel.subscribe(messages.talismanActivated, this, ([code]: readonly [code: number]) => {
      if (code !== 0) noticeError(code);
    });
    channel.publish(messages.askTalismans);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(TALISMANS, "fightTalismanRP");
  }

  /**
   * Names the talisman by its recharge id; which step is meant isn't sent.
   */
  activeTalisman(rechargeId: number): void {
    Channel.instance.publish(messages.activateTalisman, [rechargeId]);
  }
}
