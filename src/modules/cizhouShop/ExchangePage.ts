/*
 * Shows a festival's shop: its goods, the player's balance and the time left. On opening it asks
 * the server and at once draws what the model already has; the answer then redraws the goods
 * through the model's event. A timer renews the countdown every second for as long as the
 * listeners are in place.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { updateCdTxt } from "../common/timeFormats";
import { WindowConfig } from "../core/WindowConfig";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { ActivityCizhouExchangeCommodityItem } from "./ActivityCizhouExchangeCommodityItem";
import { ActivityCizhouExchangeCtrl } from "./ActivityCizhouExchangeCtrl";
import { ActivityCizhouExchangeModel, type Goods } from "./ActivityCizhouExchangeModel";
import { ExchangePageUI } from "./ui/ExchangePageUI";

const [GOODS, SECOND] = [1, 1000];

/** The shop of a festival, which takes what the festival gives. */
export abstract class ExchangePage extends ExchangePageUI {
  protected abstract readonly title: string;
  protected abstract readonly about: string;

  /**
   * Found through the panel's id, so a subclass needs no function id of its own.
   */
  private get funcId(): number {
    return WindowConfig.instance.getFuncIDByPanelId(this.panelId);
  }

  private get goods(): readonly Goods[] {
    const templateId = ActivityOpenModel.instance.getTemplateId(this.funcId);
    return ActivityCizhouExchangeModel.instance.getActivityCizhouExchangeData(this.funcId, templateId, GOODS);
  }

  protected override initialize(): void {
    super.initialize();
    this.boxList.cell = ActivityCizhouExchangeCommodityItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    // Bag and money count as well as shop news, since the balance and the colour of each price
    // depend on what the player holds.
    for (const event of ["ActivityCizhouExchangeShopInfoUpdata", "BAG_UPDATE", "PLAYER_UPDATE_MONEY"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, () => this.showGoods());
    }
    // A new server day asks again instead of merely redrawing, because the counts bought are the
    // server's.
    this.addAutoListener(GlobalData.dispatcher, "SERVER_DAY_CHANGE", this, this.askGoods);
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = this.title;
    this.aboutTxt.text = this.about;
    super.onOpened();
    this.askGoods();
    this.showGoods();
    this.showEnd();
    this.boxList.scrollTo(0);
  }

  private askGoods(): void {
    void ActivityCizhouExchangeCtrl.instance.getActivityExchangeInfo(this.funcId);
  }

  private showGoods(): void {
    const { goods } = this;
    // The balance shown is that of the first article's first cost. An empty shop gives currency 0,
    // which hides the box.
    const currency = goods[0]?.row.cost[0]?.[0] ?? 0;
    this.boxList.array = goods;
    this.itemShow.visible = currency > 0;
    this.itemImg.skin = currency > 0 ? getIconById(currency, true) : "";
    this.itemNum.text = bigNumToString(getPropCountById(currency));
  }

  private showEnd(): void {
    const end = ActivityCizhouExchangeModel.instance.getActivityInfo(this.funcId).endTime;
    this.activityText.visible = end > 0;
    // updateCdTxt writes the time into the label, and the next line puts the caption in front of
    // it, so the two can't change places. An end of 0 keeps the label hidden.
    updateCdTxt(this.activityText, end);
    this.activityText.text = `活动倒计时：${this.activityText.text}`;
  }
}
