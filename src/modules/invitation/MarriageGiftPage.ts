/*
 * Offers the rows of qingyuan_gift as packs with a limit of one. A purchase is requested through
 * InvitationCtrl, and its success comes back as Marriagegift_CHANGE, one of the two events named
 * in changes.
 */
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { MarriageModel } from "../marriage/MarriageModel";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { packRow } from "../widgets/packRow";
import { InvitationCtrl } from "./InvitationCtrl";

/** Packs for lovers, each once. */
export class MarriageGiftPage extends ClaimPage {
  protected readonly title = "情缘礼包";
  protected readonly about = "以同心结换取专属礼包\n愿得一心人";
  protected readonly changes = ["Marriagegift_CHANGE", "MARRIAGE_UPDATE"] as const;

  protected get rows(): readonly Claimable[] {
    return DataCfg.rows("qingyuan_gift").map(({ id, name, cost, award }) =>
      packRow({
        id,
        name,
        limit: 1,
        rewards: award,
        cost: cost[0],
        bought: MarriageModel.instance.isGiftBought(id) ? 1 : 0,
        buy() {
          // The bag is checked for the whole award first; if it can't take it, no request goes out
          // from here.
          if (canAddItemsByBagIdCount(formatItemData(award))) InvitationCtrl.instance.reqBuyMarriageGift(id);
        },
      }),
    );
  }
}
