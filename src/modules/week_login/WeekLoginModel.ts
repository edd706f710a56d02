/*
 * Holds the last reply about the login gift and opens or closes its function to match. Updating
 * and lighting the red point are separate steps, and WeekLoginCtrl calls them in that order.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { LoginGift } from "../weekConsume/messages";
import { ClaimState } from "../widgets/Claimable";

const FUNCTION = 211;
const [OPEN, CLOSED] = [1, 2];

/** A gift for each day of the weekend. */
export class WeekLoginModel {
  static get instance(): WeekLoginModel {
    return ModulesUtil.getInstance(WeekLoginModel);
  }

  state = false;
  time = 0;
  nodeList: LoginGift[2] = [];

  updateInfo([isOpen, time, days]: LoginGift): void {
    this.state = isOpen === 1;
    this.time = time;
    this.nodeList = days;
    FuncOpenModel.instance.setActionOpen(FUNCTION, this.state ? OPEN : CLOSED);
    // Sent before the caller refreshes the red point, so a listener should read nodeList and not
    // weekLoginRP.
    GlobalData.dispatcher.event("WEEK_LOGIN_UPDATE");
  }

  setPayRewardRP(): void {
    RedPointCtrl.instance.setRPProperty("weekLoginRP", this.getgRadeRP());
  }

  getgRadeRP(): boolean {
    return this.nodeList.some(([, state]) => state === ClaimState.ready);
  }

  /**
   * Null for an id the reply does not list, which WeekLoginPanel shows as notYet.
   */
  getNodeInfoById(id: number): LoginGift[2][number] | null {
    return this.nodeList.find(([known]) => known === id) ?? null;
  }
}
