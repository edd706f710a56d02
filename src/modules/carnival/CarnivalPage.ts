/*
 * Gives the carnival's pages what they share: the events they follow, the end time and the request
 * for data. Subclasses bring the rows and may extend ask, as the rebate page does.
 */
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { ClaimPage } from "../widgets/ClaimPage";
import { CarnivalCtrl } from "./CarnivalCtrl";

const CARNIVAL = 902440;

/** A page of whichever carnival runs. */
export abstract class CarnivalPage extends ClaimPage {
  protected readonly changes = ["UpdateCarnivalData", "CARNIVAL_REBATE_UPDATE"] as const;

  protected override get end(): number {
    return ActivityOpenModel.instance.getEndTime(CARNIVAL);
  }

  protected override ask(): void {
    CarnivalCtrl.instance.ReqCarnivalData();
  }
}
