/*
 * Fills the store's list with the products on offer, on opening and after each recharge record.
 * Every entry is an index with a mark for a used-up first bonus, the pair that
 * RechargeItem.setData takes.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { ELSEWHERE } from "./RechargeItem";
import { RechargeModel } from "./RechargeModel";
import { RechargeViewUI } from "./ui/RechargeViewUI";

const TICKETS = 902102;
const OFFERS = [1, 2, 201, 202, 203, 204, 205, 206];

/** The store, where every way to more ingots leads. */
export class RechargePanel extends RechargeViewUI {
  protected override initialize(): void {
    super.initialize();
    this.ticketTxt.on("click", null, () => WindowManager.instance.open(TICKETS));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_RECHARGE_INFO", this, this.showOffers);
  }

  override onOpened(): void {
    super.onOpened();
    this.showOffers();
    this.list.scrollTo(0);
  }

  private showOffers(): void {
    const windows = WindowManager.instance;
    // Products 1 and 2 have their own windows and are left out while these cannot be opened; 201
    // to 206 have none and always stay.
    const offered = OFFERS.filter((index) => !ELSEWHERE[index] || windows.canOpen(ELSEWHERE[index]));
    // The mark is 0 while the bonus is still to be had and 1 afterwards.
    this.list.array = offered.map((index) => [index, RechargeModel.instance.doubleFun(index) ? 0 : 1] as const);
  }
}
