/*
 * Base of the alerts that offer an item. A subclass calls `offer`, which shows either the buying
 * view for a ware or, without one, just the item; both list the ways to get it. The stepper's
 * changes keep the count and the total in step, and `buyHandler` sends the purchase directly or by
 * way of a currency confirmation. The answer arrives as PURCHASE_REPLY and closes the alert on
 * success.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { COLOR_RED, COLOR_WHITE } from "../common/colours";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { fitLine } from "../common/fitLine";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { getWaysOf } from "../item/getWays";
import { WayCell } from "../item/WayCell";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { buyWare } from "../store/messages";
import { StoreModel } from "../store/StoreModel";
import { isLimited, isSoldOut, leftOf, type Ware } from "../store/wares";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { LackPropAlertUI, NAME_SIZE } from "./ui/LackPropAlertUI";

const MOST_WAYS = 4;
const WAY_WIDTH = 128;
const WAYS_Y = 715;
const WAYS_BELOW_BUYING_Y = 790;
const HEIGHT = 334;
const HEIGHT_WITH_REMINDER = 364;

const PERIODS: Readonly<Record<number, string>> = { 1: "每日限购：", 2: "每周限购：" };
const FOR_EVER = "永久：";
const NAME_ROOM = 430;
const NAME_ROOM_ALONE = 580;
const NAME_Y = 262;
const NAME_ALONE_Y = 286;
const LOCK_MS = 3000;

/** Sells a ware by the piece, or shows where to get what nobody sells. */
export abstract class BuyAlert extends LackPropAlertUI {
  private stepper!: NumInputCtrl;
  /**
   * Created once and reused for each offer. Cells without a way are not children of the alert, so
   * `onDestroy` destroys all of them itself.
   */
  private readonly sources = Array.from({ length: MOST_WAYS }, () => WayCell.create());
  protected itemId = 0;
  private count = 0;
  private isAsking = false;
  private ware: Ware | null = null;
  private canPay = false;
  private isSoldOut = false;

  protected override initialize(): void {
    super.initialize();
    this.stepper = new NumInputCtrl(this.numInput, this.addBtn, this.minusBtn);
    this.txtLimit.style.fontSize = 28;
    this.txtLimit.color = "#b8bfc9";
    this.sideArea.on("click", this, this.close, ["side"]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.stepper.addListeners();
    this.addAutoListener(this.stepper, "change", this, this.sortcutBuy);
    this.addAutoListener(this.buyBtn, "click", this, this.buyHandler);
    this.addAutoListener(this.remindCheckBtn, "change", this, this.onCheckBtnChange);
    this.addAutoListener(GlobalData.dispatcher, "PURCHASE_REPLY", this, this.purChase);
  }

  protected override removeListeners(): void {
    // The stepper holds listeners of its own, which are added and removed along with those of the
    // alert.
    this.stepper.removeListeners();
    super.removeListeners();
  }

  /** Shows an item and the ware that sells it, if there is one; the player may be asked whether to go on asking him. */
  protected offer(itemId: number, count: number, ware: Ware | null, asks = false): void {
    // Unticking the box must not reach what the player has chosen before.
    this.isAsking = false;
    this.remindCheckBtn.selected = false;
    this.isAsking = asks;
    this.itemId = itemId;
    this.count = count;
    this.ware = ware;
    this.goBuy.visible = ware !== null;
    this.goItem.visible = ware === null;
    if (ware) this.showBuyView(ware);
    else this.showItemView();
  }

  protected override onDestroy(): void {
    for (const source of this.sources) source.destroy();
    super.onDestroy();
  }

  private showItemView(): void {
    this.itemGet.dataSource = [this.itemId, 0, 0, null];
    fitLine(this.txtItemName, getNameById(this.itemId), NAME_ROOM_ALONE, NAME_SIZE);
    this.txtItemName.color = getColorById(this.itemId);
    this.showWays(WAYS_Y);
  }

  private showBuyView(ware: Ware): void {
    const [currency = 0, price = 0] = ware.price;
    this.remindBox.visible = this.isAsking;
    this.miniBgImg.height = this.isAsking ? HEIGHT_WITH_REMINDER : HEIGHT;
    this.itemBuy.dataSource = [this.itemId, ware.count, 0, null];
    fitLine(this.txtItemNameBuy, getNameById(this.itemId), NAME_ROOM, NAME_SIZE);
    this.txtItemNameBuy.color = getColorById(this.itemId);
    this.goldImg.skin = this.lgoldImg.skin = getIconById(currency, true);
    this.moneyTxt.text = `${price}`;
    this.showLimit(ware);
    // 250 of a currency at a price of 100 pays for 2 pieces; 50 pays for none, and `canPay`
    // becomes false.
    const affordable = Math.floor(getPropCountById(currency) / price);
    this.isSoldOut = isSoldOut(ware);
    this.canPay = affordable >= 1;
    // One piece stays selectable even when the player can't afford it, so that buying can lead to
    // the confirmation. A limited ware is also capped by what is left of it.
    this.stepper.max = Math.min(Math.max(1, affordable), isLimited(ware) ? leftOf(ware) : Number.POSITIVE_INFINITY);
    // The wanted count is cut to the maximum: 5 wanted with 2 possible shows 2. The call after it
    // takes that value over as the count and shows the total.
    this.stepper.value = Math.min(this.stepper.max, this.count);
    this.sortcutBuy();
    // Ends a lock left from an earlier offer. It reads `isSoldOut`, which therefore has to be set
    // before.
    this.unlock();
    this.showWays(WAYS_BELOW_BUYING_Y);
  }

  /**
   * Kind 0 means no limit: the line is hidden and the name moves down into its room. Kinds other
   * than 1 and 2 are labelled as permanent.
   */
  private showLimit({ id, limit: [kind = 0, most = 0] }: Ware): void {
    this.goLimit.visible = kind > 0;
    this.txtItemNameBuy.y = kind > 0 ? NAME_Y : NAME_ALONE_Y;
    const count = StoreModel.instance.getLimitById(id)?.[1] ?? 0;
    // The count turns red once the limit is reached: 3/3 is red, 2/3 white.
    const colour = count >= most ? COLOR_RED : COLOR_WHITE;
    this.txtLimit.innerHTML = (PERIODS[kind] ?? FOR_EVER) + formatHtmlStrByColor(colour, `${count}/${most}`);
  }

  /** The buttons that lead to the sources of the item, side by side in the middle. */
  private showWays(y: number): void {
    const ways = getWaysOf(this.itemId).slice(0, MOST_WAYS);
    this.waysTxt.visible = this.itemWaysTxt.visible = ways.length > 0;
    for (const [i, source] of this.sources.entries()) {
      // Taken off first, so that an item with fewer ways than the last one leaves no old cells
      // standing.
      source.removeSelf();
      const way = ways[i];
      if (!way) continue;
      source.data = way;
      // In a width of 720, two ways take 256 and start at (720 - 256) / 2 = 232; the second stands
      // at 360.
      source.pos((this.width - WAY_WIDTH * ways.length) / 2 + WAY_WIDTH * i, y);
      this.addChild(source);
    }
  }

  private sortcutBuy(): void {
    this.count = this.stepper.value;
    this.allMoneyTxt.text = `${this.cost}`;
  }

  private get cost(): number {
    return (this.ware?.price[1] ?? 0) * this.stepper.value;
  }

  private buyHandler(): void {
    // The ware and its cost are taken before the alert closes, since the confirmation needs them
    // afterwards.
    const { ware, cost } = this;
    if (!ware) return;
    const buy = (): void => Channel.instance.publish(buyWare, [ware.id, this.count]);
    if (this.canPay) {
      // A second tap would pay twice.
      this.buyBtn.disabled = true;
      // The button comes back after three seconds even without an answer; a reply frees it sooner.
      this.timerOnce(LOCK_MS, this, this.unlock);
      buy();
      return;
    }
    this.close();
    useCurrencyConfirm(ware.price[0] ?? 0, cost, buy);
  }

  private unlock(): void {
    // Without this, a timer from an earlier purchase could end the lock of the next one too soon.
    // A sold-out ware stays disabled.
    this.clearTimer(this, this.unlock);
    this.buyBtn.disabled = this.isSoldOut;
  }

  private purChase(): void {
    this.unlock();
    const code = StoreModel.instance.PurchaseReply?.[0] ?? 0;
    // A failure is reported and leaves the alert open with its button freed, so the player can try
    // again.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    SystemNoticeManager.instance.addNotice("购买成功");
    this.close();
  }

  /**
   * Ticks count only while the question is shown; `offer` clears `isAsking` while it resets the
   * box.
   */
  private onCheckBtnChange(): void {
    if (this.isAsking) this.remind(this.remindCheckBtn.selected);
  }

  /** The player doesn't want to be asked again, or does. */
  protected remind(_isTicked: boolean): void {}
}
