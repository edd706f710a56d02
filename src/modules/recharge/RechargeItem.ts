/*
 * Draws one product of the store and starts its purchase on a click. setData receives the index
 * and a mark for a used-up bonus, and remembers the product, which rechargeMoney then either pays
 * for or leads to its own window.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import { getIconById } from "../common/items";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { RechargeItemUI } from "./ui/RechargeItemUI";

/** These have windows of their own. */
export const ELSEWHERE: Readonly<Record<number, number>> = { 1: 100, 2: 351, 2101: 902105, 2102: 902105 };
const PICTURES = "assets/icon/ui/recharge/";
const BONUS_WIDTH = 115;
const [BESIDE_TAG, IN_MIDDLE] = [24, 94];

/** An offer of the store, with its first bonus as long as that is to be had. */
export class RechargeItem extends RechargeItemUI {
  private product = 0;

  protected override initialize(): void {
    super.initialize();
    this.on("click", this, this.rechargeMoney);
  }

  override setData(data: readonly [index: number, isUsedUp?: number] | null): void {
    super.setData(data);
    const offer = data && RechargeCfg.instance.getRecharCfgByIndex(data[0]);
    // Without data or a known product, the item keeps its former content and product.
    if (!offer) return;
    this.product = offer.index;
    this.baseImg.skin = `${PICTURES}${offer.background}.png`;
    this.icoImg.skin = `${PICTURES}${offer.icon}.png`;
    this.nameTxt.text = offer.name;
    this.priceTxt.text = `￥${offer.price}`;
    this.decTxt.visible = offer.tag !== "";
    this.decTxt.text = offer.tag;
    const [bonus] = offer.firstBonus;
    // A missing or 0 second value means that the bonus is still to be had; 1 hides it.
    this.tipBox.visible = !!bonus && !data[1];
    // The icon moves aside as soon as either a tag or the bonus is shown.
    this.icoImg.x = offer.tag !== "" || this.tipBox.visible ? BESIDE_TAG : IN_MIDDLE;
    if (!bonus) return;
    const [itemId, count] = bonus;
    this.iconImg.skin = getIconById(itemId, true);
    this.tipTxt.text = `${count}`;
    // Centres count and icon together, so the text must be set before its width is read. A count
    // 30 wide and an icon 25 wide start at (115 - 30 - 25) / 2 = 30, with the icon at 60.
    this.tipTxt.x = (BONUS_WIDTH - this.tipTxt.textWidth - this.iconImg.width) / 2;
    this.iconImg.x = this.tipTxt.x + this.tipTxt.textWidth;
  }

  rechargeMoney(): void {
    const window = ELSEWHERE[this.product];
    if (window) WindowManager.instance.open(window);
    else PlatParams.pay(this.product);
  }
}
