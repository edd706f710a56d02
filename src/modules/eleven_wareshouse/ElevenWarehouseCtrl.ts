/*
 * Subscribes to the server's messages about the sets, keeps the model up to date and sends the
 * player's requests. Each accepted answer goes through take, which fills the model first and then
 * raises ELEVEN_WAREHOUSE_UPDATE, the event on which the views redraw. Changes in the player's
 * other belongings don't touch the sets themselves; they only make the red points be checked
 * again.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { ACTIVATED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { ElevenWarehouseUtil, WAREHOUSE } from "./ElevenWarehouseUtil";
import {
  askSets,
  type Changed,
  claimLevel,
  levelClaimed,
  lightMember,
  memberLit,
  raiseSet,
  type SetRecord,
  setRaised,
  sets,
} from "./messages";

/** Speaks with the server about the sets of appearances. */
export class ElevenWarehouseCtrl extends BaseCtrl {
  static get instance(): ElevenWarehouseCtrl {
    return BaseCtrl.single(ElevenWarehouseCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(sets, this, this.take);
    channel.subscribe(memberLit, this, this.answered);
    channel.subscribe(setRaised, this, this.raised);
    channel.subscribe(levelClaimed, this, this.answered);
    // What the player can light follows his collections, and what he can pay his bag.
    for (const cause of [
      "MAGIC_WEAPON_UPDATE",
      "COLLECTION_UPDATE",
      "PARTNER_LIST",
      "PET_LIST",
      "BAG_UPDATE",
      "FUNC_OPEN_UPDATE",
    ] as const) {
      GlobalData.dispatcher.on(cause, this, this.lookAgain);
    }
    FuncOpenCtrl.instance.registeFuncReq(WAREHOUSE, askSets);
    // Comes after the subscriptions, so that the answer finds its handler.
    channel.publish(askSets);
  }

  override redDotInit(): void {
    // Each red point is registered twice: for its own function and for the warehouse as a whole,
    // so a dot on one kind also counts for the entrance.
    for (const { func, type_rpstr } of ElevenWarehouseUtil) {
      RedPointCtrl.instance.registerFuncIDProperty(func, type_rpstr);
      RedPointCtrl.instance.registerFuncIDProperty(WAREHOUSE, type_rpstr);
    }
  }

  /** Lights a member in a level of its set. */
  ReqActiveElevenWarehouseParam(keyId: number, memberId: number): void {
    Channel.instance.publish(lightMember, [keyId, memberId]);
  }

  /** Activates a level whose members are all lit. */
  ReqElevenWarehouseLevelUp(keyId: number): void {
    Channel.instance.publish(raiseSet, [keyId]);
  }

  ReqElevenWarehouseAward(keyId: number): void {
    Channel.instance.publish(claimLevel, [keyId]);
  }

  private take(records: readonly SetRecord[]): void {
    ElevenWarehouseModel.instance.take(records);
    // Raised after the model has taken the records, because listeners read the model at once.
    GlobalData.dispatcher.event("ELEVEN_WAREHOUSE_UPDATE");
  }

  /**
   * Code 0 means accepted, and the body then holds the changed records. With any other code the
   * model stays as it is and the player sees a notice.
   */
  private answered([code, changed]: Changed): void {
    if (code === 0) this.take(changed);
    else noticeError(code);
  }

  /**
   * Plays the success effect only for code 0, then treats the answer like the others, errors
   * included.
   */
  private raised(body: Changed): void {
    if (body[0] === 0) SuccessEffectCtrl.instance.play(ACTIVATED);
    this.answered(body);
  }

  private lookAgain(): void {
    // Put off, so that the check doesn't run inside the event that caused it.
    timer.callLater(this, this.checkRedPoints);
  }

  private checkRedPoints(): void {
    ElevenWarehouseModel.instance.checkRP2();
  }
}
