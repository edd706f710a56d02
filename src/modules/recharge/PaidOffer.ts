import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { PaidOfferUI } from "./ui/PaidOfferUI";

const FIRST_PAY = 118;

/** Sells one product; what comes with it stands in a parameter as pairs of item and count. */
export abstract class PaidOffer extends PaidOfferUI {
  protected showProduct(index: number, itemsParam: number): void {
    const product = RechargeCfg.instance.getRecharCfgByIndex(index);
    const items = BlendCfg.instance.getIntParam(itemsParam) ?? [];
    const slots = [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6];
    for (const [i, slot] of slots.entries()) {
      const [id, count] = [items[i * 2], items[i * 2 + 1]];
      slot.visible = id !== undefined;
      if (id !== undefined) slot.data = [id, count ?? 1, 0, null];
    }
    const [back] = product?.firstBonus ?? [];
    this.returnBox.visible = back !== undefined;
    if (back) {
      this.returnImg.skin = getIconById(back[0], true);
      this.returnTxt.text = `×${back[1]}`;
    }
    this.buyBtn.label = `${product?.price ?? 0}元抢购`;
    this.buyBtn.visible = !DeviceInfoManager.isIOSShenhe();
    this.gotImg.visible = false;
  }

  /** Who has never paid is shown the better offer first, where there is one. */
  protected buyAfterFirstPay(index: number): void {
    const windows = WindowManager.instance;
    if (firstPayFacts.giveState() === 0 && windows.canOpen(FIRST_PAY)) windows.open(FIRST_PAY);
    else PlatParams.pay(index);
  }
}
