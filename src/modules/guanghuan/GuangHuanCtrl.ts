/*
 * Links the halo's screens, its model and the server. Requests for data and rewards go through
 * SyhCtrl, and only the raising of the halo is published here. Privilege data comes back as an
 * event and is passed to the model, while the two replies handled here bring just a code. setup
 * has to run before any of these are heard.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import * as messages from "../shangyehua/messages";
import { SyhCtrl } from "../shangyehua/SyhCtrl";
import type { PrivilegeData } from "../shangyehua/SyhModel";
import { GuangHuanModel } from "./GuangHuanModel";

const FUNCTION = 431;

/** Claims what the halo brings, and raises it. */
export class GuangHuanCtrl extends BaseCtrl {
  static get instance(): GuangHuanCtrl {
    return BaseCtrl.single(GuangHuanCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.haloRaised, this, this.ProtagonistLevelUpReply);
    Channel.instance.subscribe(messages.signedIn, this, this.ProtagonistSignInAwardReply);
    // The model is looked up at each event rather than kept, and a changed bag can change whether
    // the halo can rise.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => GuangHuanModel.instance.checkRP());
    GlobalData.dispatcher.on("PRIVILEGE_UPDATE", this, this.UpdateProtagonistPrivilegeData);
    // The cheaper offer begins when the halo opens.
    FuncOpenCtrl.instance.registeFuncReq(FUNCTION, messages.askProtagonist);
  }

  ReqProtagonistPrivilegeData(): void {
    SyhCtrl.instance.c2sReqProtagonistPrivilegeData();
  }

  /** What bosses have left. */
  GetBossReward(type: number): void {
    SyhCtrl.instance.c2sDrawProtagonistCard(GuangHuanModel.instance.ID_GuangHuan, type);
  }

  GetDailyReward(): void {
    SyhCtrl.instance.c2sProtagonistPrivilegeDailyAward(GuangHuanModel.instance.ID_GuangHuan);
  }

  GetSignTargetReward(): void {
    SyhCtrl.instance.c2sProtagonistSignInAward();
  }

  /**
   * The message wants the id first, the reverse of the parameters here.
   */
  rankRide(isOneKey: boolean, id = 1): void {
    Channel.instance.publish(messages.raiseHalo, [id, isOneKey]);
  }

  private UpdateProtagonistPrivilegeData(data: PrivilegeData): void {
    GuangHuanModel.instance.UpdateProtagonistPrivilegeData(data);
  }

  private ProtagonistSignInAwardReply([code]: Replied<typeof messages.signedIn>): void {
    noticeError(code);
    GlobalData.dispatcher.event("GET_SIGN");
  }

  /**
   * The new rank isn't in this reply; the model takes it from the privilege data.
   */
  private ProtagonistLevelUpReply([code]: Replied<typeof messages.haloRaised>): void {
    noticeError(code);
  }
}
