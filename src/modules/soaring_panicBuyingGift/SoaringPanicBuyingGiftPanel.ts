/*
 * Shows the gift on sale with its stock, the player's remaining share and the time left, and
 * starts the purchase. Opening it asks the server and draws at once from the model; later events
 * draw the whole panel again, or just the numbers when the stock has fallen. A purchase passes the
 * local stock, the confirmation of the price and the room in the bag before the controller sends
 * it.
 */
import { GlobalData } from "../../base/GlobalData";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { COLOR_RED } from "../common/colours";
import { useCurrencyConfirm } from "../common/costs";
import { formatItemData } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOUND_INGOT } from "../player/currencies";
import { EndCountdown } from "../widgets/EndCountdown";
import { SoaringPanicBuyingGiftCtrl } from "./SoaringPanicBuyingGiftCtrl";
import { SoaringPanicBuyingGiftModel } from "./SoaringPanicBuyingGiftModel";
import { SoaringPanicBuyingGiftViewUI } from "./ui/SoaringPanicBuyingGiftViewUI";

/**
 * The function that must be open for the countdown to run; the two ids below are windows opened by
 * the side buttons.
 */
const SALE = 171;
const [SPECIAL, LOTTERY] = [287, 570];
const GREEN = "#16ba17";
const NAME_BELOW = [-20, 118, 18] as const;

/** One gift at a discount, a few times for each player, as long as there are some. */
export class SoaringPanicBuyingGiftPanel extends SoaringPanicBuyingGiftViewUI {
  private countdown!: EndCountdown;
  /** What the stock was when the sale ended. */
  private lastStock = 1;

  protected override initialize(): void {
    super.initialize();
    this.countdown = new EndCountdown(this.activityText1, this.activityText);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SOARING_PANICBUYINGGIFT_UPDATE", this, this.showUI);
    // The stock changes often, so this event redraws the two counts and leaves rewards, countdown
    // and button alone.
    this.addAutoListener(dispatcher, "SOARING_PANICBUYINGGIFT_COUNT_UPDATE", this, this.showNumStr);
    this.addAutoListener(this.sureBtn, "click", this, this.isCion);
    this.addAutoListener(this.btnSpecial, "click", this, () => WindowManager.instance.open(SPECIAL));
    this.addAutoListener(this.btnLottery, "click", this, () => WindowManager.instance.open(LOTTERY));
    this.addAutoRegisteRedPoint(this.soaringSpecialGiftRP, ["soaringSpecialGiftRP"]);
    this.addAutoRegisteRedPoint(this.soaringPanicBuyingGifRP, ["soaringPanicBuyingGifRP"]);
  }

  override onOpened(): void {
    // The title is not taken for granted, hence the test before it is set.
    if (this.titleTxt) this.titleTxt.text = "限时抢购";
    super.onOpened();
    // This also checks for a new day, so the stock may already have been dealt anew when showUI
    // reads it.
    SoaringPanicBuyingGiftCtrl.instance.GetRushBuyFSInfo();
    this.showUI();
  }

  private showUI(): void {
    // Without a row for the current sale nothing is drawn, and the panel keeps what it showed
    // before.
    if (!SoaringPanicBuyingGiftModel.instance.row) return;
    this.showNumStr();
    this.showAwardAndTitleStr();
    this.setActivitiTime();
    this.setBtnSure();
  }

  private showNumStr(): void {
    const { row, ownRest, endFlag, totalCountRandom } = SoaringPanicBuyingGiftModel.instance;
    if (!row) return;
    this.CanBuyText.text = `${ownRest}/${row.count}`;
    this.CanBuyText.color = ownRest > 0 ? GREEN : COLOR_RED;
    // The shown stock follows the model while the sale runs. Afterwards the last value stays, even
    // if the model goes on falling or is dealt anew. A panel that has never seen the sale running
    // keeps its first value of 1 and does not say that all are gone.
    if (endFlag === 0) this.lastStock = Math.max(0, totalCountRandom);
    this.allBuyText.text = this.lastStock > 0 ? `${this.lastStock}/${row.stock}` : "已售罄";
    this.allBuyText.color = this.lastStock > 0 ? GREEN : COLOR_RED;
  }

  private showAwardAndTitleStr(): void {
    const { row } = SoaringPanicBuyingGiftModel.instance;
    if (!row) return;
    // The sign counts tenths of the full price, so a 3 here reads as 30 percent to pay.
    this.txtDiscount.text = `${row.discount}折`;
    this.imgTitle.skin = `hexuanpaihang/img_hxth_guanggaoci0${row.titlePicture}.png`;
    this.originalPriceText.text = `${row.price}元宝`;
    this.nowPriceText.text = `${row.oldPrice}元宝`;
    // There are four slots: a row with two rewards hides the last two, and a fifth reward would
    // not be shown.
    const slots = [this.continueBase1, this.continueBase2, this.continueBase3, this.continueBase4];
    for (const [i, slot] of slots.entries()) {
      const reward = row.rewards[i];
      slot.visible = reward !== undefined;
      if (!reward) continue;
      slot.dataSource = [reward[0], reward[1], 0, null];
      slot.nameVisible = true;
      slot.namePos(...NAME_BELOW);
    }
  }

  private setActivitiTime(): void {
    const { restTm, endFlag } = SoaringPanicBuyingGiftModel.instance;
    // The model gives the moment of the end, so the countdown needs no start time. A closed
    // function counts as over even if the server's flag is still 0.
    if (FuncOpenModel.instance.getFuncIsOpen(SALE) && endFlag === 0) this.countdown.show(restTm);
    else this.countdown.showOver();
  }

  private setBtnSure(): void {
    const { endFlag, ownRest } = SoaringPanicBuyingGiftModel.instance;
    const isOver = endFlag !== 0;
    const isFull = ownRest <= 0;
    // Exactly one of three is visible: the picture once the sale is over, the text when the share
    // is used up, otherwise the button. With the sale over and the share used up, the picture
    // wins.
    this.sureBtn.visible = !isOver && !isFull;
    this.maxCeilingText.visible = !isOver && isFull;
    this.maxCeilingText.text = "已达上限";
    this.overImg.visible = isOver;
    this.overText.visible = false;
  }

  private isCion(): void {
    const { row, totalCountRandom } = SoaringPanicBuyingGiftModel.instance;
    // The device's own stock decides here, so at 0 the player gets a notice and the server is not
    // asked.
    if (totalCountRandom <= 0) {
      SystemNoticeManager.instance.addNotice("抢购礼包已售罄", true);
      return;
    }
    if (!row) return;
    useCurrencyConfirm(BOUND_INGOT, row.price, () => {
      // The bag is checked inside the callback, right before sending, since its content may have
      // changed while the question stood open.
      if (canAddItemsByBagIdCount(formatItemData(row.rewards))) SoaringPanicBuyingGiftCtrl.instance.BuyRushBuyFS();
    });
  }
}
