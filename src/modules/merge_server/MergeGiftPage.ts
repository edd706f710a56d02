/*
 * Lists the packs of the merge_gift table as claimable rows and adds to each how many the player
 * has bought, as MergeModel knows it. The page asks for that state through MergeCtrl, and
 * MERGE_GIFT_INFO_REPLY tells that it has come in.
 */
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { INGOT } from "../player/currencies";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { packRow } from "../widgets/packRow";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel } from "./MergeModel";
import { askGifts } from "./messages";

export class MergeGiftPage extends ClaimPage {
  protected readonly title = "锦鲤礼包";
  protected readonly about = "合服限定礼包\n附赠寻宝钥匙";
  protected readonly changes = ["MERGE_GIFT_INFO_REPLY"] as const;

  protected override get end(): number {
    return MergeModel.instance.giftEnd;
  }

  protected override ask(): void {
    MergeCtrl.instance.ask(askGifts);
  }

  protected get rows(): readonly Claimable[] {
    return DataCfg.rows("merge_gift").map(({ id, name, price, limit, award }) =>
      packRow({
        id,
        name,
        limit,
        rewards: award,
        bought: MergeModel.instance.boughtOf(id),
        cost: [INGOT, price],
        buy() {
          // The whole award is checked against the bag before anything is sent; if it can't be
          // added, no purchase is made.
          if (canAddItemsByBagIdCount(formatItemData(award))) MergeCtrl.instance.buyGift(id);
        },
      }),
    );
  }
}
