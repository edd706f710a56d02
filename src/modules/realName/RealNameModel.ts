/*
 * Holds the verification status and announces it. Each write through the setter fires the event,
 * even with an unchanged value, and stores the value first so that listeners read the new one.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";

export const VERIFIED = 0;
export const UNVERIFIED = 1;

/** Whether the account's owner has proved a real name. */
export class RealNameModel {
  static get instance(): RealNameModel {
    return ModulesUtil.getInstance(RealNameModel);
  }

  private _status = UNVERIFIED;

  get status(): number {
    return this._status;
  }

  set status(value: number) {
    this._status = value;
    GlobalData.dispatcher.event("REAL_NAME_STATUS_CHANGE");
  }
}
