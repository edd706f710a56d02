/*
 * Shows the day's goods as shelves, one for each threshold, with a list of item boxes on each. The
 * page groups the model's rows and hands them down through setData, so a shelf receives rows and a
 * box one row. A purchase goes to the controller, and the boxes are redrawn when the mall event
 * reports new data. A timer renews the countdown each second.
 */
import { GlobalData } from "../../base/GlobalData";
import { groupBy } from "../../utils/collections/indexes";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { useCurrencyConfirm } from "../common/costs";
import { formatItemData } from "../common/items";
import { msToDayHourMin } from "../common/timeFormats";
import { BOUND_INGOT } from "../player/currencies";
import { claimLook } from "../widgets/claimLook";
import { ActivityNewServerCtrl } from "./ActivityNewServerCtrl";
import { ActivityNewServerDiamondModel } from "./ActivityNewServerDiamondModel";
import { ActivityNewServerLevelModel, GOODS, type MallRow } from "./ActivityNewServerLevelModel";
import {
  ActivityNewServerShopItemBoxUI,
  ActivityNewServerShopItemUI,
  ActivityNewServerShopUI,
} from "./ui/ActivityNewServerShopUI";

const SECOND = 1000;
const BY_LEVEL = 1;

class ActivityNewServerShopItemBox extends ActivityNewServerShopItemBoxUI {
  protected override initialize(): void {
    super.initialize();
    this.sureBtn.on("click", this, this.buy);
  }

  /**
   * Called with null as well, in which case the box is left as the base class leaves it.
   */
  override setData(row: MallRow | null): void {
    super.setData(row);
    if (!row) return;
    const model = ActivityNewServerLevelModel.instance;
    // A row without items falls back to item 0 with a count of 0.
    const [[itemId, count] = [0, 0]] = row.items;
    const isSoldOut = model.isSoldOut(row);
    const isFree = row.price === 0;
    this.item.dataSource = [itemId, count, 0, null];
    this.txtLimit.text = `限购${model.boughtOf(row.id)}/${row.limit}`;
    this.sureBtn.visible = !isSoldOut;
    this.receivedImg.visible = isSoldOut;
    this.sureBtn.label = isFree ? "免费" : `${row.price}元宝`;
    Object.assign(this.sureBtn, claimLook(isFree));
    // The dot also asks for the condition to be met, so a free item on a locked shelf has none.
    this.imgRP.visible = isFree && !isSoldOut && model.isMet(row);
  }

  private buy(): void {
    // The handler is bound once, so the row is read at the click. Held in a local, it stays the
    // same through the confirmation even if the box is given another row.
    const { data } = this;
    if (!data) return;
    useCurrencyConfirm(BOUND_INGOT, data.price, () => {
      // Room in the bag is checked once the cost is confirmed, and without it no request is sent.
      if (!canAddItemsByBagIdCount(formatItemData(data.items))) return;
      ActivityNewServerCtrl.instance.sprintRankMallBuyReq([data.id]);
    });
  }
}

class ActivityNewServerShopItem extends ActivityNewServerShopItemUI {
  protected override initialize(): void {
    super.initialize();
    this.itemPanel.itemRender = ActivityNewServerShopItemBox;
    this.itemPanel.scrollDir = 2;
    this.itemPanel.spaceX = 6;
  }

  override setData(shelf: readonly MallRow[] | null): void {
    super.setData(shelf);
    // No shelf gives an empty list, which clears the boxes shown before.
    this.itemPanel.datas = shelf ?? [];
    // Rows on a shelf share one threshold, so the first speaks for all of them in title and
    // condition.
    const first = shelf?.[0];
    if (!first) return;
    const [, , , target = 0] = ActivityNewServerLevelModel.instance.conditions.get(first.id) ?? [];
    // The type merely picks the unit: a target of 50 reads 50级货架 for type 1 and 50阶货架 otherwise.
    this.txtTitle.text = `${target}${first.type === BY_LEVEL ? "级" : "阶"}货架`;
    this.txtCondition.text = first.describe;
    const isMet = ActivityNewServerLevelModel.instance.isMet(first);
    // The condition text and the mask stay up together until the shelf's condition is met.
    this.txtCondition.visible = !isMet;
    this.maskContidion.visible = !isMet;
  }
}

/**
 * Takes the first number of the first condition, so [[7, [30]]] gives 30. Rows without a condition
 * share the threshold 0 and stand on the first shelf.
 */
const thresholdOf = ({ condition }: MallRow): number => condition[0]?.[1]?.[0] ?? 0;

/** The goods of the day. */
export class ActivityNewServerShop extends ActivityNewServerShopUI {
  protected override initialize(): void {
    super.initialize();
    this.itemPanel.itemRender = ActivityNewServerShopItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_MALL_UPDATE", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_GIFT_UPDATE", this, this.showTime);
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    // Must name the same caller and method as the loop above, or the countdown would go on after
    // the listeners are gone.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = "开服商店";
    this.bannerImg.skin = "claims/bg_claims.jpg";
    super.onOpened();
    this.strip.show(this.panelId);
    // The page is drawn at once from what the model holds, and again when the answer raises the
    // mall event.
    ActivityNewServerCtrl.instance.sprintRankMallReq();
    this.updateView();
  }

  private updateView(): void {
    const shelves = [...groupBy(ActivityNewServerLevelModel.instance.rowsOf(GOODS), thresholdOf)];
    // Sorted as numbers, so 20 stands before 100, whatever order the table has.
    this.itemPanel.datas = shelves.sort(([a], [b]) => a - b).map(([, shelf]) => shelf);
    this.showTime();
  }

  private showTime(): void {
    const left = ActivityNewServerDiamondModel.instance.activityTime;
    // Also shows 已结束 until the gift message has set an end, and the gift event then corrects it.
    this.activityText.text = left > 0 ? `活动倒计时：${msToDayHourMin(left, 2)}` : "已结束";
  }
}
