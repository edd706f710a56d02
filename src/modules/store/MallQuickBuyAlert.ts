import { BuyAlert } from "../bag/BuyAlert";
import { storeFacts } from "./facts";
import { StoreModel } from "./StoreModel";
import type { Ware } from "./wares";

/** Sells the keys that are missing for a treasure hunt, which can be told to buy them by itself from then on. */
export class MallQuickBuyAlert extends BuyAlert {
  protected override setOpenParam(param: readonly [ware: Ware, missing: number] | null): void {
    if (!param) return;
    const [ware, missing] = param;
    this.offer(ware.itemId, missing, ware, storeFacts.huntOfKey(ware.itemId) !== null);
  }

  protected override remind(isTicked: boolean): void {
    const hunt = storeFacts.huntOfKey(this.itemId);
    if (hunt !== null) StoreModel.instance.setDontShow(hunt, isTicked);
  }
}
