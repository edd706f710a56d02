/*
 * Holds the follow status and raises an event when it changes.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";

export const FOLLOWS = 0;
export const FOLLOWS_NOT = 1;

/** Whether the player follows the game's account at the host. */
export class OfficialAccountModel {
  static get instance(): OfficialAccountModel {
    return ModulesUtil.getInstance(OfficialAccountModel);
  }

  /**
   * Starts as not following, so a first update that says the same raises no event.
   */
  private _status = FOLLOWS_NOT;

  get status(): number {
    return this._status;
  }

  set status(value: number) {
    // Updates can repeat the same status; listeners hear only real changes.
    if (value === this._status) return;
    this._status = value;
    GlobalData.dispatcher.event("OFFICAL_ACCOUNT_STATUS_CHANGE");
  }
}
