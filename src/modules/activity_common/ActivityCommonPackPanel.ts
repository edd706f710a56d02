/*
 * Turns the pack rows of the bound activity into claimable rows through packRow. Limits and prices
 * come from the config, the number bought from the model.
 */
import type { RowOf } from "../../../content/table";
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { vipFacts } from "../vip/facts";
import type { Claimable } from "../widgets/Claimable";
import { packRow } from "../widgets/packRow";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonPage } from "./ActivityCommonPage";

type Pack = RowOf<"activity_common_pack">;

/** Packs for nothing, for items and for money; those for a higher VIP level come last. */
export class ActivityCommonPackPanel extends ActivityCommonPage {
  protected readonly title = "寻访礼包";
  protected readonly about = "限时礼包，限量发售\n每周一重新上架";

  protected override get rows(): readonly Claimable[] {
    return ActivityCommonCfg.instance.getCfgsPack(this.getActionId()).map((pack) => this.rowOf(pack));
  }

  private rowOf({ id, name, buyLimit, award, vip, costItem, rechargeId }: Pack): Claimable {
    // Only the first cost item is passed on, and a missing limit becomes 0. A pack for VIP 3 is
    // locked at level 2; at level 3 lock is false.
    return packRow({
      id,
      name,
      rewards: award,
      product: rechargeId,
      cost: costItem[0],
      bought: ActivityCommonModel.instance.getBuyGiftNum(this.getActionId(), id),
      limit: buyLimit[1] ?? 0,
      lock: vip > vipFacts.vipLevel() && `VIP${vip}可购买`,
      // Sends the row id; bought changes with the next pack message.
      buy: () => this.operate(id),
    });
  }
}
