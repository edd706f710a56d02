/*
 * Keeps the latest offline earnings between the reply that OfflineCtrl receives and the dialog
 * that shows them.
 */
import { ModulesUtil } from "../common/ModulesUtil";

export type OfflineEarnings = readonly [experience: number, copper: number, minutes: number];

export class OfflineModel {
  static get instance(): OfflineModel {
    return ModulesUtil.getInstance(OfflineModel);
  }

  earnings: OfflineEarnings = [0, 0, 0];

  getOutlineInfoReply(earnings: OfflineEarnings): void {
    this.earnings = earnings;
  }
}
