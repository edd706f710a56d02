/*
 * Shows the carnival_rebate table against one total for the whole server, which serves as the
 * progress of each row. The rebate comes in a message of its own, so ask requests it on top of the
 * carnival's data.
 */
import { DataCfg } from "../config/DataCfg";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import type { ClaimFoot } from "../widgets/ClaimPage";
import { CarnivalCtrl } from "./CarnivalCtrl";
import { CarnivalModel } from "./CarnivalModel";
import { CarnivalPage } from "./CarnivalPage";

/** What everybody gets for what all have bought. */
export class CarnivalFanliPage extends CarnivalPage {
  protected readonly title = "全服返利";
  protected readonly about = "全服累计购买礼包\n人人有份，共享返利";

  protected override ask(): void {
    super.ask();
    CarnivalCtrl.instance.reqNewCarnivalRebateData();
  }

  protected get rows(): readonly Claimable[] {
    const [total, rows] = CarnivalModel.instance.rebate;
    // Pairs of id and state become a map; a row that the server hasn't named counts as not yet
    // reached.
    const states = new Map(rows);
    return DataCfg.rows("carnival_rebate").map(({ id, need, award }) => ({
      id,
      text: `全服购买礼包${need}份`,
      rewards: award,
      progress: [total, need],
      state: (states.get(id) ?? ClaimState.notYet) as ClaimState,
      // The request carries no id, so it is the same whichever row is pressed.
      claim: () => CarnivalCtrl.instance.reqGiveNewCarnivalRebate(),
    }));
  }

  protected override get foot(): ClaimFoot {
    return { text: `全服已购买${CarnivalModel.instance.rebate[0]}份` };
  }
}
