/*
 * Connects the trial draw to the server, the bag and the treasure module. A reply or a change in
 * the bag leads to a recheck of the red dot, and the hook in treasureFacts leads to the model's
 * draw. Setup registers the dot before anything can ask for a check.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { treasureFacts } from "../treasure/facts";
import { LilianXunBaoModel } from "./LilianXunBaoModel";
import { trialHunt } from "./messages";

/** Hears whether the trials have paid for a draw. */
export class LilianXunBaoCtrl extends BaseCtrl {
  static get instance(): LilianXunBaoCtrl {
    return BaseCtrl.single(LilianXunBaoCtrl);
  }

  override setup(): void {
    LilianXunBaoModel.instance.redDotInit();
    Channel.instance.subscribe(trialHunt, this, this.update);
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => LilianXunBaoModel.instance.checkRP());
    treasureFacts.drawInTrials = (grade) => LilianXunBaoModel.instance.xunbao(grade);
  }

  private update([isFree]: Replied<typeof trialHunt>): void {
    // Stored first, because checkRP reads it and listeners to the event read it too; only 1 counts
    // as free.
    LilianXunBaoModel.instance.isFree = isFree === 1;
    LilianXunBaoModel.instance.checkRP();
    GlobalData.dispatcher.event("LILIAN_XUNBAO_UPDATE");
  }
}
