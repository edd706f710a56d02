/*
 * Gives subclasses showProduct, which fills the whole offer from two sources: the recharge table
 * for price and first bonus, and a parameter for the items. It can be called again for another
 * product, since each part's visibility is set anew.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { setBtnPrize } from "./prices";
import { RechargeModel } from "./RechargeModel";
import { PaidOfferUI } from "./ui/PaidOfferUI";

/** Sells one product; what comes with it stands in a parameter as pairs of item and count. */
export abstract class PaidOffer extends PaidOfferUI {
  protected showProduct(index: number, itemsParam: number): void {
    const product = RechargeCfg.instance.getRecharCfgByIndex(index);
    const items = BlendCfg.instance.getIntParam(itemsParam) ?? [];
    const slots = [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6];
    for (const [i, slot] of slots.entries()) {
      // The pairs lie flat: [5, 2, 7] puts two of item 5 in the first slot and one of item 7 in
      // the second, and hides the other four.
      const [id, count] = [items[i * 2], items[i * 2 + 1]];
      slot.visible = id !== undefined;
      if (id !== undefined) slot.data = [id, count ?? 1, 0, null];
    }
    // Only the first entry of the bonus is shown, and only while it is still to be had.
    const [back] = product?.firstBonus ?? [];
    this.returnBox.visible = back !== undefined && RechargeModel.instance.doubleFun(index);
    if (back) {
      this.returnImg.skin = getIconById(back[0], true);
      this.returnTxt.text = `×${back[1]}`;
    }
    setBtnPrize(this.buyBtn, null, product?.price ?? 0, "", "元抢购");
    this.buyBtn.visible = !DeviceInfoManager.isIOSShenhe();
    // Hidden on each call, so a subclass that wants it must show it afterwards.
    this.gotImg.visible = false;
  }
}
