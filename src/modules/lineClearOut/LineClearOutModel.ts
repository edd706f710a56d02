/*
 * Keeps the latest sweeping state and counts, and after each update sets the red dot and then
 * raises one event for the views. The two kinds of reply may come in either order: the dot needs
 * both an open state and times left, so the defaults keep it off until both have arrived.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { SweepingInfo, sweepingState } from "./messages";

/** Clearing all that has been passed in one step. */
export class LineClearOutModel {
  static get instance(): LineClearOutModel {
    return ModulesUtil.getInstance(LineClearOutModel);
  }

  isOpen = false;
  left = 0;
  all = 0;
  rewards: SweepingInfo[2] = [];

  getSweepingStateReply([isOpen]: Replied<typeof sweepingState>): void {
    this.isOpen = isOpen;
    this.changed();
  }

  updateSweepingBaseInfo([left, all, rewards]: SweepingInfo): void {
    [this.left, this.all, this.rewards] = [left, all, rewards];
    this.changed();
  }

  private changed(): void {
    RedPointCtrl.instance.setRPProperty("lineClearOut", this.isOpen && this.left > 0);
    GlobalData.dispatcher.event("SWEEPING_UPDATE");
  }
}
