import { BuyAlert } from "../bag/BuyAlert";
import type { Ware } from "./wares";

/** The counter of the shops: sells a ware for its own price, as often as it can still be had. */
export class MallBuyAlert extends BuyAlert {
  protected override setOpenParam(param: readonly [ware: Ware, left: number] | null): void {
    if (param) this.offer(param[0].itemId, 1, param[0]);
  }
}
