import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { COLOR_RED, COLOR_WHITE } from "../common/colours";
import { getPropCountById, goldNotEnoughAlert, useCurrencyConfirm } from "../common/costs";
import { fitLine } from "../common/fitLine";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getItemTypeById } from "../common/itemIds";
import { getColorById, getIconById, getItemCfgById, getNameById } from "../common/items";
import { StoreCfg } from "../config/StoreCfg";
import { getWaysOf } from "../item/getWays";
import { WayCell } from "../item/WayCell";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOUND_INGOT, COPPER } from "../player/currencies";
import { buyWare } from "../store/messages";
import { StoreModel } from "../store/StoreModel";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { openLackPropAlert } from "./BagUtil";
import { LackPropAlertUI, NAME_SIZE } from "./ui/LackPropAlertUI";

type LackPropParam = readonly [itemId: number, count?: number, unused?: boolean, remindId?: number];
type Ware = RowOf<"mall">;

const MATERIAL = 1;
const GEM = 4;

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

/** Sells what the player lacks, if a shop has it, and shows where to get it. */
export class LackPropAlert extends LackPropAlertUI {
  /** By remind id, whether the player wants to pay for what is missing without being asked. */
  private static readonly _remindData = new Map<number, boolean>();

  static remindChecked(remindId: number): boolean {
    return LackPropAlert._remindData.get(remindId) ?? false;
  }

  private stepper!: NumInputCtrl;
  private readonly sources = Array.from({ length: MOST_WAYS }, () => WayCell.create());
  private itemId = 0;
  private count = 0;
  private remindId = 0;
  private ware: Ware | null = null;
  private canPay = false;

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
    this.stepper.removeListeners();
    super.removeListeners();
  }

  protected override setOpenParam(param: LackPropParam | null): void {
    if (!param) return;
    const [itemId, count = 1, , remindId = 0] = param;
    // Unticking the box must not reach what the player has chosen before.
    this.remindId = 0;
    this.remindCheckBtn.selected = false;
    this.remindId = remindId;
    this.itemId = itemId;
    this.count = count;
    this.ware = this.shortBuy();
    this.goBuy.visible = this.ware !== null;
    this.goItem.visible = this.ware === null;
    if (this.ware) this.showBuyView(this.ware);
    else this.showItemView();
  }

  protected override onDestroy(): void {
    for (const source of this.sources) source.destroy();
    super.onDestroy();
  }

  /** The ware that sells the item, for the kinds that can be bought on the spot. */
  private shortBuy(): Ware | null {
    const row = getItemCfgById(this.itemId);
    const isSold = [MATERIAL, GEM].includes(getItemTypeById(this.itemId));
    const mallId = isSold && row && "mallId" in row ? row.mallId : 0;
    if (!mallId) return null;
    const ware = StoreCfg.instance.getCfgByitemId(mallId);
    if (!ware?.price[1]) {
      console.error(
        "itemmaterial表配置了一个mall表不存在的ID。检查道具",
        this.itemId,
        "shortcutBuy或者shortcutUse配置是否正确",
      );
      return null;
    }
    return ware;
  }

  private showItemView(): void {
    this.itemGet.dataSource = [this.itemId, 0, 0, null];
    fitLine(this.txtItemName, getNameById(this.itemId), NAME_ROOM_ALONE, NAME_SIZE);
    this.txtItemName.color = getColorById(this.itemId);
    this.showWays(WAYS_Y);
  }

  private showBuyView(ware: Ware): void {
    const [currency = 0, price = 0] = ware.price;
    this.remindBox.visible = this.remindId > 0;
    this.miniBgImg.height = this.remindId > 0 ? HEIGHT_WITH_REMINDER : HEIGHT;
    this.itemBuy.dataSource = [this.itemId, ware.count, 0, null];
    fitLine(this.txtItemNameBuy, getNameById(this.itemId), NAME_ROOM, NAME_SIZE);
    this.txtItemNameBuy.color = getColorById(this.itemId);
    this.goldImg.skin = this.lgoldImg.skin = getIconById(currency, true);
    this.moneyTxt.text = `${price}`;
    this.showLimit(ware);
    const affordable = Math.floor(getPropCountById(currency) / price);
    const most = ware.limit[1] ?? 0;
    this.canPay = affordable >= 1;
    this.stepper.max = Math.min(Math.max(1, affordable), most > 0 ? most : Number.POSITIVE_INFINITY);
    this.stepper.value = Math.min(this.stepper.max, this.count);
    this.sortcutBuy();
    this.unlock();
    this.showWays(WAYS_BELOW_BUYING_Y);
  }

  private showLimit({ id, limit: [kind = 0, most = 0] }: Ware): void {
    this.goLimit.visible = kind > 0;
    this.txtItemNameBuy.y = kind > 0 ? NAME_Y : NAME_ALONE_Y;
    const count = StoreModel.instance.getLimitById(id)?.[1] ?? 0;
    const colour = count >= most ? COLOR_RED : COLOR_WHITE;
    this.txtLimit.innerHTML = (PERIODS[kind] ?? FOR_EVER) + formatHtmlStrByColor(colour, `${count}/${most}`);
  }

  /** The buttons that lead to the sources of the item, side by side in the middle. */
  private showWays(y: number): void {
    const ways = getWaysOf(this.itemId).slice(0, MOST_WAYS);
    this.waysTxt.visible = this.itemWaysTxt.visible = ways.length > 0;
    for (const [i, source] of this.sources.entries()) {
      source.removeSelf();
      const way = ways[i];
      if (!way) continue;
      source.data = way;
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
    const { ware, cost } = this;
    if (!ware) return;
    const buy = (): void => Channel.instance.publish(buyWare, [ware.id, this.count]);
    if (this.canPay) {
      // A second tap would pay twice.
      this.buyBtn.disabled = true;
      this.timerOnce(LOCK_MS, this, this.unlock);
      buy();
      return;
    }
    this.close();
    const currency = ware.price[0] ?? 0;
    if (currency === COPPER) openLackPropAlert(COPPER, cost);
    else if (currency === BOUND_INGOT) useCurrencyConfirm(BOUND_INGOT, cost, buy);
    else goldNotEnoughAlert();
  }

  private unlock(): void {
    this.clearTimer(this, this.unlock);
    this.buyBtn.disabled = false;
  }

  private purChase(): void {
    this.unlock();
    const code = StoreModel.instance.PurchaseReply?.[0] ?? 0;
    if (code !== 0) {
      noticeError(code);
      return;
    }
    SystemNoticeManager.instance.addNotice("购买成功");
    this.close();
  }

  private onCheckBtnChange(): void {
    if (this.remindId <= 0) return;
    LackPropAlert._remindData.set(this.remindId, this.remindCheckBtn.selected);
    GlobalData.dispatcher.event("LACK_PROP_REMIND_CHANGE");
  }
}
