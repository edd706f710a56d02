/*
 * Keeps TalentAwardModel supplied with the packs on offer and sends purchases paid with an item.
 * Subscriptions are made before the first request, so its reply finds a receiver.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose } from "../notice/noticeError";
import * as messages from "./messages";
import { TalentAwardModel } from "./TalentAwardModel";

const FUNCTION = 78000;

/** Buys packs that are paid with an item. */
export class TalentAwardCtrl extends BaseCtrl {
  static get instance(): TalentAwardCtrl {
    return BaseCtrl.single(TalentAwardCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.talentPacks, this, (packs) => TalentAwardModel.instance.setData(packs));
    // The purchase reply carries only a code; the offer itself changes when talentPacks arrives.
    Channel.instance.subscribe(messages.talentPackBought, this, ([code]) => codeDispose(code, "购买成功"));
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askTalentPacks);
    Channel.instance.publish(messages.askTalentPacks);
  }

  /**
   * Expects the id of the pack, as getId of the model gives it, and not its kind.
   */
  BuyTalentGiftPack(id: number): void {
    Channel.instance.publish(messages.buyTalentPack, [id]);
  }
}
