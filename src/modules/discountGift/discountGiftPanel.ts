/*
 * Sells bundles whose discount depends on how many are already bought. `discountGift_Update` runs
 * on opening and on every DISCOUNT_GIFT_UPDATE: it takes the sale's state from
 * `discountGiftModel`, looks up prices, levels and gifts in the table, and redraws. `showPrices`
 * also stores `price`, which `BuyItem` later checks against the player's ingots. Buying only sends
 * a request; the counts move when the server's next message updates the model.
 */
import { GlobalData } from "../../base/GlobalData";
import { Image } from "../../engine/ui/Image";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { goldNotEnoughAlert } from "../common/costs";
import { getIconById } from "../common/items";
import { timeStampToDayHourMin } from "../common/timeFormats";
import { DiscountGiftCfg } from "../config/DiscountGiftCfg";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { fillSlots } from "../item/fillSlots";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { DiscountGiftCtrl } from "./DiscountGiftCtrl";
import { discountGiftModel } from "./discountGiftModel";
import { DiscountGiftViewUI } from "./ui/DiscountGiftViewUI";

const [NOT_OPEN, ENDED] = [0, 2];
const BUNDLES = 72;
const SECOND = 1000;
const GREEN = "#0ecf09";
const [CHOSEN, OTHER] = [1.5, 1.2];
/** Where the slots of a bundle stand, by how many they are. */
const PLACES = [[], [300], [250, 360], [200, 300, 400], [150, 250, 350, 450], [100, 200, 300, 400, 500]];
/**
 * Taken when `PLACES` has no entry for the number of gifts, that is from six on.
 */
const PLACES_OF_SIX = [50, 150, 250, 350, 450, 550];
/** From where to where the bar grows within each level. */
const RANGES = [
  [75, 130],
  [195, 255],
  [320, 375],
  [440, 500],
  [550, 560],
] as const;

const green = (words: string): string => `<span style='color:${GREEN}'>${words}</span>`;
const warn = (words: string): void => SystemNoticeManager.instance.addNotice(words, true);

/** Sells bundles at a discount that grows with each purchase. */
export class discountGiftPanel extends DiscountGiftViewUI {
  /**
   * The price on show, kept so that `BuyItem` checks the same number the player sees.
   */
  private price = 0;

  protected override initialize(): void {
    super.initialize();
    for (const html of [this.curbuyHtml, this.buyVipHtml]) {
      Object.assign(html.style, { align: "center", fontSize: 24, color: "#fff3d6" });
    }
    // Must follow the loop, which gives both texts size 24.
    this.buyVipHtml.style.fontSize = 20;
    this.priceImg.skin = getIconById(INGOT, true);
    this.sureBtn.on("click", this, this.BuyItem);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DISCOUNT_GIFT_UPDATE", this, this.discountGift_Update);
    this.timerLoop(SECOND, this, this.discountGift_Timer);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.discountGift_Timer);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.discountGift_Update();
  }

  private get levels(): readonly Image[] {
    return [this.zhekouImg0, this.zhekouImg1, this.zhekouImg2, this.zhekouImg3, this.zhekouImg4];
  }

  private get slots() {
    const { discountItem1, discountItem2, discountItem3, discountItem4, discountItem5, discountItem6 } = this;
    return [discountItem1, discountItem2, discountItem3, discountItem4, discountItem5, discountItem6];
  }

  private discountGift_Update(): void {
    const { discountGiftState, type, ID, curCount, maxCount, isDayOver } = discountGiftModel.instance;
    // Nothing is redrawn in these states. An unopened sale also closes the panel, while an ended
    // one leaves it open without its button.
    if (discountGiftState === NOT_OPEN || discountGiftState === ENDED) {
      this.sureBtn.visible = false;
      warn(discountGiftState === ENDED ? "当前活动已结束" : "当前活动未开启");
      if (discountGiftState === NOT_OPEN) this.close();
      return;
    }
    const table = DiscountGiftCfg.instance;
    this.RewardText.text = table.getName(type);
    this.buyText.text = `${curCount}/${maxCount}件`;
    this.showPrices();
    this.showVip();
    this.showGifts(table.getGifts(type, ID));
    // Compares with the type's own limit, not the player's `maxCount`. A player held back by the
    // latter keeps the button, and `BuyItem` then explains that a higher SVIP level allows more.
    this.sureBtn.visible = curCount < table.getTypeMaxBuyNum(type) && isDayOver !== 1;
    this.activityText.visible = this.activityTextPre.visible = isDayOver !== 1;
    this.activityTextOver.visible = isDayOver === 1;
    // Writes the remaining time at once instead of waiting up to a second for the timer.
    this.discountGift_Timer();
  }

  private discountGift_Timer(): void {
    this.activityText.text = timeStampToDayHourMin(discountGiftModel.instance.restTm);
  }

  /** The next purchase decides: after the last one of a level the next level's prices show. */
  private showPrices(): void {
    const { type, ID, curCount: bought } = discountGiftModel.instance;
    const table = DiscountGiftCfg.instance;
    const [rowMost, most] = [table.getThisMaxBuyNum(type, ID), table.getTypeMaxBuyNum(type)];
    const own = table.getOriAndRealPrice(type, ID);
    const next = table.getNextOriAndRealPrice(type, ID);
    // With a level ending at 5 of 20, a player who has bought 5 sees the next level's prices. At
    // 20 of 20 there is nothing further to buy, so the own level's prices stay. A missing row
    // gives zeros.
    const [full = 0, sale = 0, discount = 0] = bought === rowMost && next.length > 0 && bought !== most ? next : own;
    this.price = sale;
    this.oldPriceTxt.text = `原价${full}`;
    this.nowPriceTxt.text = `${sale}`;
    // The old price is struck out only when it is really higher.
    this.redlineImg.visible = full > sale;
    // -1 when the discount isn't in the list, in which case `showLevels` highlights none.
    const present = table.getZhekou(type).indexOf(discount);
    this.showLevels(present);
    this.curbuyHtml.innerHTML = this.hintOf(discount, rowMost, most, present);
  }

  /**
   * The order of the checks matters: without a discount there is no hint, then the overall limit
   * comes before the last discount, and what remains is a count of purchases to the next one.
   */
  private hintOf(discount: number, rowMost: number, most: number, present: number): string {
    const { type, ID, curCount: bought } = discountGiftModel.instance;
    const table = DiscountGiftCfg.instance;
    const isLast = present === table.getZhekou(type).length - 1;
    if (discount === 0) return "";
    if (bought === most) return green("已达到最大购买数量");
    if (isLast || rowMost === most) return `当前${green(`${discount}折`)}，已是最大折扣`;
    // With 8 bought in a level ending at 10, 2 more are needed. At exactly 10 the prices have
    // already moved on, so the target becomes the following level's end; a negative one means
    // there is none to name.
    const until = bought < rowMost ? rowMost : table.getNextMaxCanBuy(type, ID);
    if (until < 0) return `当前${green(`${discount}折`)}`;
    return `当前${green(`${discount}折`)}哦~再购买${green(`${until - bought}件`)}开启下一折扣`;
  }

  private showLevels(present: number): void {
    const { type, ID, curCount } = discountGiftModel.instance;
    const table = DiscountGiftCfg.instance;
    const discounts = table.getZhekou(type);
    for (const [i, image] of this.levels.entries()) {
      image.visible = i < discounts.length;
      image.skin = `assets/icon/ui/mall/${discounts[i]}.png`;
      // The current level is drawn larger than the others, and only its frame shows.
      image.scale(i === present ? CHOSEN : OTHER, i === present ? CHOSEN : OTHER);
      const frame = image.getChildByName("frame");
      if (frame instanceof Image) frame.visible = i === present;
    }
    const starts = table.getZhekouQujian(type);
    for (const [i, text] of [this.zhekouTxt1, this.zhekouTxt2, this.zhekouTxt3, this.zhekouTxt4].entries()) {
      // A start of 0 or a missing one leaves the text blank.
      text.text = starts[i] ? `${starts[i]}件开启` : "";
    }
    const begun = table.getIndexBuyNum(type, ID);
    const place = table.levelsOf(type).findIndex(({ id }) => id === ID);
    // An ID not found gives -1, which has no range, so the first one is used.
    const [from, to] = RANGES[place] ?? RANGES[0];
    // In the second level, from 10 to 20 purchases, 15 bought give a share of 0.5 and a width of
    // 195 + 60 * 0.5 = 225. The divisor is at least 1, so a level without length can't divide by
    // zero, and the share is capped at 1.
    const share = (curCount - begun) / Math.max(1, table.getThisMaxBuyNum(type, ID) - begun);
    this.progressImage.width = curCount === 0 ? 0 : from + (to - from) * Math.min(1, share);
    this.progressImage.visible = curCount > 0;
  }

  private showVip(): void {
    // Finds the next SVIP level that changes what may be bought; null hides the whole hint.
    const level = PrivilegeCfg.instance.getNextLevel(vipFacts.vipLevel(), BUNDLES);
    this.buyVipHtml.visible = this.buyVipTextImg.visible = level !== null;
    if (level === null) return;
    const count = PrivilegeCfg.instance.getVipInfoByLevel(level, BUNDLES)?.[1] ?? 0;
    this.buyVipHtml.innerHTML = `SVIP${level}可购买${green(`${count}件`)}`;
  }

  private showGifts(gifts: readonly (readonly [number, number])[]): void {
    const { slots } = this;
    fillSlots(slots, gifts);
    const places = PLACES[gifts.length] ?? PLACES_OF_SIX;
    // Three gifts stand at 200, 300 and 400. Slots beyond the number of places go to 0.
    for (const [i, slot] of slots.entries()) slot.x = places[i] ?? 0;
  }

  BuyItem(): void {
    const { type, ID, curCount, maxCount } = discountGiftModel.instance;
    const table = DiscountGiftCfg.instance;
    // Two limits can stop the purchase. With 5 bought and `maxCount` 5, a type limit of 10 leads
    // to the SVIP notice, while a type limit of 5 means the sale is used up and hides the button.
    if (maxCount <= curCount) {
      const isAll = curCount >= table.getTypeMaxBuyNum(type);
      if (isAll) this.sureBtn.visible = false;
      warn(isAll ? "当前购买次数已达上限。" : "当前购买数量已达上限，提升SVIP等级可增加购买数量");
      return;
    }
    if (PlayerModel.instance.ingot < this.price) {
      goldNotEnoughAlert();
      return;
    }
    // Comes last, after count and ingots, so a bag without room is only reported to a player who
    // could otherwise buy.
    if (!canAddItemsByBagIdCount(table.getGifts(type, ID).map(([id, count]) => [id, count, 0, null]))) return;
    DiscountGiftCtrl.instance.DiscountGiftBuy();
  }
}
