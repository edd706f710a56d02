/*
 * Fits the shared star panel to the couple's ring. `ringFace` tells the base class which system it
 * shows, and the overrides change only when it redraws, what a star costs and which buttons are
 * seen.
 */
import { GlobalData } from "../../../base/GlobalData";
import type { GrowthModel, RankRow } from "../../ride/GrowthModel";
import { type StarCost, singleUse } from "../../ride/rank/RankCost";
import { RideRankPanel } from "../../ride/rank/RideRankPanel";
import { MarriageModel } from "../MarriageModel";
import { ringFace } from "./ringFace";

/** How the couple's ring rises, star by star. */
export class MarriageRingRankPanel extends RideRankPanel {
  protected readonly system = ringFace;

  protected override initialize(): void {
    super.initialize();
    this.regGuideSpr(16, this.conUpGrade.onekeyBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    // New ring data redraws the whole rank, while an item that comes into the bag touches only the
    // cost.
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_RING_UPDATA", this, this.updateRank);
    this.addAutoListener(GlobalData.dispatcher, "BAG_ADD_ITEM", this, this.updateCost);
  }

  override onOpened(): void {
    super.onOpened();
    this.btnRank.visible = false;
  }

  override updateRank(): void {
    super.updateRank();
    // Without any power the ring has no attributes to show, so the button waits until it is above
    // 0.
    this.compPower.setShowBtnAtt(MarriageModel.instance.ring.fighting > 0);
  }

  protected override costOf(_model: GrowthModel, row: RankRow, blessing: number): StarCost {
    return singleUse(row, blessing);
  }

  /** Nobody buys dew by mistake, and the ring's point has no switch. */
  protected override showSettings(): void {
    this.btnNotShowRp.visible = this.conUpGrade.ziDongBtn.visible = false;
  }
}
