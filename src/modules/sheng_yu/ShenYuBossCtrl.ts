/*
 * Keeps the two red points for boss spoils in step with the bag that holds them, and asks the
 * server to hand the spoils over. The reply brings a code that goes to noticeError; the points
 * follow from BAG_UPDATE and not from that reply.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { pickRewards, rewardsPicked } from "./messages";

const SPOILS = 7;

/** Fetches what the player has won from the bosses at home and of the holy domain. */
export class ShenYuBossCtrl extends BaseCtrl {
  static get instance(): ShenYuBossCtrl {
    return BaseCtrl.single(ShenYuBossCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(rewardsPicked, this, ([code]) => noticeError(code));
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.checkRP);
  }

  PickTempReward(): void {
    Channel.instance.publish(pickRewards);
  }

  /**
   * Counts afresh whichever bag has changed. A bag without a list is taken as empty, which puts
   * out both points.
   */
  private checkRP(): void {
    const spoils = BagModel.instance.getItemsByBagId(SPOILS) ?? [];
    for (const name of ["shenYuBossRP", "bossSpoilsRP"] as const) {
      RedPointCtrl.instance.setRPProperty(name, spoils.length > 0);
    }
  }
}
