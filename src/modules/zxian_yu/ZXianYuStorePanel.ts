/*
 * Sells goods for jade and renews the offer, by itself when the time is up or at once for ingots.
 * Goods and their time come from StoreModel, the jade held and the price of renewal from
 * ZXianYuModel; each has its own event and its own drawing method. Opening draws both from what is
 * held and then asks the server for both. A timer runs countDown every second and asks for new
 * goods when the time has passed.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById, goldNotEnoughAlert, useCurrencyConfirm } from "../common/costs";
import { fitLine } from "../common/fitLine";
import { getColorById, getIconById, getNameById } from "../common/items";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { INGOT } from "../player/currencies";
import type { PavilionGoods } from "../store/messages";
import { StoreCtrl } from "../store/StoreCtrl";
import { StoreModel } from "../store/StoreModel";
import { CustomList } from "../widgets/CustomList";
import { ZXianYuStoreItemUI, ZXianYuStoreViewUI } from "./ui/ZXianYuStoreViewUI";
import { ZXianYuCtrl } from "./ZXianYuCtrl";
import { ZXianYuModel } from "./ZXianYuModel";

const SECOND = 1000;
const SOLD = 1;
const NAME = { room: 180, size: 22 };

/**
 * One tile of the list. Its goods hold the id to buy by, the state and the row in the "mall"
 * table, in that order; name, item and price come from that row.
 */
class ZXianYuStoreItem extends ZXianYuStoreItemUI {
  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
    this.buyBtn.on("click", this, this.buy);
  }

  override setData(goods: PavilionGoods | null): void {
    super.setData(goods);
    // Goods may be null, hence the fallback to row 0; without goods or row nothing below is drawn.
    const ware = DataCfg.getCfgById("mall", goods?.[2] ?? 0);
    if (!goods || !ware) return;
    fitLine(this.nameTxt, getNameById(ware.itemId), NAME.room, NAME.size);
    this.nameTxt.color = getColorById(ware.itemId);
    this.item.dataSource = [ware.itemId, ware.count, 0, null];
    this.jadeImg.skin = getIconById(ware.price[0] ?? 0, true);
    this.priceTxt.text = `${ware.price[1]}`;
    this.soldImg.visible = goods[1] === SOLD;
    // Mark and button exclude each other: state 1 shows the mark and hides the button, any other
    // state does the reverse.
    this.buyBtn.visible = !this.soldImg.visible;
  }

  private buy(): void {
    const [id, , mallId] = this.data ?? [0, 0, 0];
    const [currency = 0, price = 0] = DataCfg.getCfgById("mall", mallId)?.price ?? [];
    // The purchase goes by the goods' own id, not by the mall row, which serves here to find the
    // price. The request sits in the callback, so useCurrencyConfirm decides whether it is sent.
    useCurrencyConfirm(currency, price, () => StoreCtrl.instance.BuyYuGeGoods(id));
  }
}

/** What jade buys; others come every few hours, or at once for ingots. */
export class ZXianYuStorePanel extends ZXianYuStoreViewUI {
  /**
   * 620 by 810 is also the size of listBox in the layout; change them together.
   */
  private readonly list = CustomList.create("v", 0, 0, 620, 810, ZXianYuStoreItem, 16, 3) as CustomList<PavilionGoods>;

  protected override initialize(): void {
    super.initialize();
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
    this.updateBtn.on("click", this, this.renew);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "STORE_XIANFU_UPDATE", this, this.showUI);
    this.addAutoListener(GlobalData.dispatcher, "ZXIANYU_UPDATE", this, this.showPrices);
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_ITEM_SCORE", this, this.showPrices);
    this.timerLoop(SECOND, this, this.countDown);
  }

  override onOpened(): void {
    super.onOpened();
    this.showPrices();
    this.showUI();
    ZXianYuCtrl.instance.GetXianYuInfo();
    StoreCtrl.instance.GetYuGeInfo();
  }

  private showPrices(): void {
    const { id, xianyu, updateVlaue } = ZXianYuModel.instance;
    this.heldImg.skin = getIconById(id, true);
    this.heldTxt.text = `${xianyu}`;
    // Stays empty until the first jadeState has brought a price.
    this.moneyText.text = `${updateVlaue?.[1] ?? ""}`;
  }

  private showUI(): void {
    // Sorted as a copy, since sort works in place and would reorder the model's own list. Sold
    // goods go behind the unsold, and equals keep their order: states 1, 0, 0 of goods 5, 6, 7
    // give 6, 7, 5.
    this.list.datas = [...StoreModel.instance.idList].sort((a, b) => a[1] - b[1]);
    this.countDown();
  }

  /** When the time is over, the server has others. */
  private countDown(): void {
    const { f5Time } = StoreModel.instance;
    const isRunning = f5Time > GlobalData.serverTime;
    // The text's visibility, still that of the last tick, tells whether the time has only now run
    // out, so this must stand before the next line changes it. With an end at 500, the tick at 499
    // shows the text, the one at 500 asks the server and hides it, and the one at 501 asks no
    // more.
    if (!isRunning && this.timeUpdateText.visible && f5Time > 0) StoreCtrl.instance.GetYuGeInfo();
    this.timeUpdateText.visible = isRunning;
    this.timeUpdateText.text = isRunning ? `${timeStampToHHMMSS(f5Time)}后自动刷新` : "";
  }

  private renew(): void {
    const price = ZXianYuModel.instance.updateVlaue?.[1] ?? 0;
    // Exactly enough will do: 50 ingots pay a price of 50, while 49 bring the alert and no
    // request.
    if (getPropCountById(INGOT) >= price) StoreCtrl.instance.F5YuGe();
    else goldNotEnoughAlert();
  }
}
