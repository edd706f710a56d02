/*
 * Holds the two pass cards side by side in one view and passes each its id. A new passes message
 * redraws both, while each card works out its own state. A further button leads to the wishing
 * well.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { SyhMonthCardViewUI } from "./ui/SyhMonthCardViewUI";

const [MONTH, SEASON] = [1, 2];
const WISHING_WELL = 2493;

/** The month pass and the season pass. */
export class SyhMonthCardView extends SyhMonthCardViewUI {
  protected override initialize(): void {
    super.initialize();
    RedPointCtrl.instance.registeRedPoint(this.QIYUAN_RED_POINT, ["qiyuanRP"]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MONTHLY_PASS_UPDATE_REPLY", this, this.show);
    this.addAutoListener(this.WishingWellBTN, "click", this, () => WindowManager.instance.open(WISHING_WELL));
  }

  override onOpened(): void {
    super.onOpened();
    // Checked on each opening, since whether that window can be opened may change between visits.
    this.WishingWellBTN.visible = WindowManager.instance.canOpen(WISHING_WELL);
    this.show();
  }

  private show(): void {
    this.monthCard.show(MONTH);
    this.seasonCard.show(SEASON);
  }
}
