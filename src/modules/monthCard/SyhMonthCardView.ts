import { GlobalData } from "../../base/GlobalData";
import { SyhMonthCardViewUI } from "./ui/SyhMonthCardViewUI";

const [MONTH, SEASON] = [1, 2];

/** The month pass and the season pass. */
export class SyhMonthCardView extends SyhMonthCardViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MONTHLY_PASS_UPDATE_REPLY", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    this.monthCard.show(MONTH);
    this.seasonCard.show(SEASON);
  }
}
