/*
 * Turns the carnival_gift_pack table into rows with price, limit and the times already bought.
 * These are worked out anew at each reading of rows, and buying only sends a request through
 * CarnivalCtrl, so the count moves when the server has told new data.
 */
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import type { Claimable } from "../widgets/Claimable";
import { packRow } from "../widgets/packRow";
import { CarnivalCtrl } from "./CarnivalCtrl";
import { CarnivalModel } from "./CarnivalModel";
import { CarnivalPage } from "./CarnivalPage";

/** Packs for nothing, for tokens and for money. */
export class CarnivalAwardPage extends CarnivalPage {
  protected readonly title = "寻访礼包";
  protected readonly about = "嘉年华限定礼包\n免费与特惠尽在其中";

  protected get rows(): readonly Claimable[] {
    return DataCfg.rows("carnival_gift_pack").map(({ id, name, buyLimit, rechargeId, costItem, award }) =>
      packRow({
        id,
        name,
        rewards: award,
        product: rechargeId,
        cost: costItem[0],
        limit: buyLimit[1] ?? 0,
        bought: CarnivalModel.instance.getCarnivalDataBuyTimesByID(id),
        buy() {
          // Nothing is sent if the bag check for the pack's rewards fails.
          if (canAddItemsByBagIdCount(formatItemData(award))) CarnivalCtrl.instance.ReqGetGiftPackAward(id);
        },
      }),
    );
  }
}
