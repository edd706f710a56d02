import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { TimeUtil } from "../common/TimeUtil";
import { DataCfg } from "../config/DataCfg";
import { BOUND_INGOT } from "../player/currencies";
import { AppStoreViewUI } from "./ui/AppStoreViewUI";

const DAILY = 1;
const SECOND = 1000;

/** What the shop has today: the wares that are few, or with the tick all of them. A tap leads to the counter. */
export class AppStoreView extends AppStoreViewUI {
  protected override initialize(): void {
    super.initialize();
    this.currencyImg.skin = getIconById(BOUND_INGOT);
    this.list.selectHandler = (index) => this.choose(index);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.closeBtn, "click", this, this.close);
    this.addAutoListener(this.checkSelect, "change", this, this.showWares);
    this.addAutoListener(dispatcher, "STORE_JIUMEN_UPDATE", this, this.showWares);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_MONEY", this, this.showPurse);
    this.timerLoop(SECOND, this, this.showTime);
  }

  override onOpened(): void {
    super.onOpened();
    this.showWares();
    this.showPurse();
    this.showTime();
  }

  private showWares(): void {
    const wares = DataCfg.rows("mall").filter(({ limit }) => this.checkSelect.selected || limit[0] === DAILY);
    this.list.array = wares.map(({ id }) => id);
  }

  private choose(index: number): void {
    const itemId = DataCfg.getCfgById("mall", this.list.array?.[index] as number)?.itemId;
    this.list.selectedIndex = -1;
    if (itemId) openLackPropAlert(itemId, 1);
  }

  private showPurse(): void {
    this.currencyTxt.text = bigNumToString(getPropCountById(BOUND_INGOT));
  }

  /** Until there is as much as ever again. */
  private showTime(): void {
    this.timeTex.text = `${TimeUtil.getServerTimeforNextDay()}后补货`;
  }
}
