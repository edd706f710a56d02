/*
 * Holds the last reply about the spending gift, opens or closes its function accordingly and
 * lights the red point when a tier can be claimed. WeekConsumePanel reads the fields directly, so
 * they are all stored before the event goes out.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ClaimState } from "../widgets/Claimable";
import type { SpendGift } from "./messages";

const FUNCTION = 209;
/**
 * Closed is 2, not 0, so the reply's flag cannot be passed on as it is.
 */
const [OPEN, CLOSED] = [1, 2];

/** What the ingots that are spent at the weekend bring. */
export class WeekConsumeModel {
  static get instance(): WeekConsumeModel {
    return ModulesUtil.getInstance(WeekConsumeModel);
  }

  state = 0;
  time = 0;
  arr: SpendGift[2] = [];

  getWeekConsumeReply([state, time, tiers]: SpendGift): void {
    this.state = state;
    this.time = time;
    this.arr = tiers;
    FuncOpenModel.instance.setActionOpen(FUNCTION, state ? OPEN : CLOSED);
    const waits = tiers.some(([, claim]) => claim === ClaimState.ready);
    RedPointCtrl.instance.setRPProperty("weekConsumeRP", waits);
    GlobalData.dispatcher.event("WEEK_CONSUME_UPDATE");
  }
}
