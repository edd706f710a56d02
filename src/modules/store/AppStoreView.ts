/*
 * Shows three things that are refreshed apart from each other: the wares, the purse and the time
 * until the next day. The tick redraws the wares, a change of money the purse, and a timer the
 * countdown. Opening runs each of them once, so nothing waits for its first trigger.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { TimeUtil } from "../common/TimeUtil";
import { StoreCfg } from "../config/StoreCfg";
import { BOUND_INGOT } from "../player/currencies";
import { AppStoreViewUI } from "./ui/AppStoreViewUI";
import { waresOf } from "./wares";

const USUAL_SHOP = 0;
const DAILY = 1;
const SECOND = 1000;

/** What the shop has today: the wares that are few, or with the tick all of them. A tap leads to the counter. */
export class AppStoreView extends AppStoreViewUI {
  protected override initialize(): void {
    super.initialize();
    this.currencyImg.skin = getIconById(BOUND_INGOT);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.closeBtn, "click", this, this.close);
    this.addAutoListener(this.checkSelect, "change", this, this.showWares);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_MONEY", this, this.showPurse);
    this.timerLoop(SECOND, this, this.showTime);
  }

  override onOpened(): void {
    super.onOpened();
    this.showWares();
    this.showPurse();
    // Without this call the countdown would stay blank or old for a second, until the timer first
    // fires.
    this.showTime();
  }

  private showWares(): void {
    const kinds = StoreCfg.instance.getChildMallTypeListByType(USUAL_SHOP);
    const wares = kinds.flatMap((kind) => waresOf(USUAL_SHOP, kind));
    // `limit[0]` tells the period of a limit. Unticked, a ware with `[1, 5]` stays, while one with
    // 0 or 2 in front is left out.
    this.list.array = this.checkSelect.selected ? wares : wares.filter(({ limit }) => limit[0] === DAILY);
  }

  private showPurse(): void {
    this.currencyTxt.text = bigNumToString(getPropCountById(BOUND_INGOT));
  }

  /** Until there is as much as ever again. */
  private showTime(): void {
    this.timeTex.text = `${TimeUtil.getServerTimeforNextDay()}后补货`;
  }
}
