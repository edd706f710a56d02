/*
 * Carries messages between the server and TenDemonModule for both editions of the ten demons.
 * Incoming states are stored in the module, which then tells the views; outgoing requests choose
 * their message by the module's isGMActivity. Both editions are asked for at setup, whichever is
 * current.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { tenDemonFacts } from "./facts";
import * as messages from "./messages";
import { TenDemonModule } from "./TenDemonModule";

export class TenDemonCtrl extends BaseCtrl {
  static get instance(): TenDemonCtrl {
    return BaseCtrl.single(TenDemonCtrl);
  }

  override setup(): void {
    Channel.instance.publish(messages.askDemons);
    Channel.instance.publish(messages.askActivityDemons);
    Channel.instance
      .subscribe(messages.demons, this, this.UpdateTenDemonData)
      .subscribe(messages.demonsClaimed, this, this.ReqTenDemonAwardReply)
      .subscribe(messages.activityDemons, this, this.UpdateTenDemonDataActivity)
      .subscribe(messages.activityDemonsClaimed, this, this.ReqTenDemonAwardReply);
    // The red point also depends on the player's strength, so it is worked out again when that
    // changes and not only when a state arrives.
    GlobalData.dispatcher.on("PLAYER_UPDATE_FIGHT", this, () => TenDemonModule.instance.refreshRp());
    // Replaces the default in facts.ts, so others can ask for the function without importing this
    // module.
    tenDemonFacts.curFuncId = () => TenDemonModule.instance.curFuncId;
  }

  reqTenDemonData(): void {
    const { isGMActivity } = TenDemonModule.instance;
    Channel.instance.publish(isGMActivity ? messages.askActivityDemons : messages.askDemons);
  }

  ReqTenDemonAward(id: number): void {
    const { isGMActivity } = TenDemonModule.instance;
    Channel.instance.publish(isGMActivity ? messages.claimActivityDemons : messages.claimDemons, [id]);
  }

  private UpdateTenDemonData(state: Replied<typeof messages.demons> | null): void {
    // An empty reply leaves the last known state in place.
    if (state) TenDemonModule.instance.updateTenDemonData(state);
  }

  private UpdateTenDemonDataActivity(state: Replied<typeof messages.activityDemons> | null): void {
    if (state) TenDemonModule.instance.UpdateTenDemonDataActivity(state);
  }

  /**
   * Serves both editions and only reports the code. The claimed list isn't touched here; it
   * changes when a new state arrives.
   */
  private ReqTenDemonAwardReply([code]: Replied<typeof messages.demonsClaimed>): void {
    noticeError(code);
  }
}
