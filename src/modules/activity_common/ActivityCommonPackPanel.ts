import type { RowOf } from "../../../content/table";
import { PlatParams } from "../../base/platform/PlatParams";
import { useCurrencyConfirm } from "../common/costs";
import { getItemNameById } from "../common/items";
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { getPrizeStr } from "../recharge/prices";
import { vipFacts } from "../vip/facts";
import { type Claimable, ClaimState } from "../widgets/Claimable";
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

  private rowOf(pack: Pack): Claimable {
    const { id, name, buyLimit, award, vip, costItem, rechargeId } = pack;
    const bought = ActivityCommonModel.instance.getBuyGiftNum(this.getActionId(), id);
    const most = buyLimit[1] ?? 0;
    const isFree = rechargeId === 0 && (costItem[0]?.[1] ?? 0) === 0;
    const isLocked = vip > vipFacts.vipLevel();
    const state = bought >= most ? ClaimState.claimed : isFree && !isLocked ? ClaimState.ready : ClaimState.notYet;
    return {
      id,
      text: `${name}<span style="color:#ffd592">　${priceOf(pack)}</span><span style="color:#b8bfc9">　限购${bought}/${most}</span>`,
      rewards: award,
      state,
      ...(isLocked && { lock: `VIP${vip}可购买` }),
      claim: () => this.operate(id),
      go: ["购买", () => this.buy(pack)],
    };
  }

  private buy({ id, rechargeId, costItem: [cost] }: Pack): void {
    if (rechargeId > 0) PlatParams.pay(rechargeId);
    else if (cost) useCurrencyConfirm(cost[0], cost[1], () => this.operate(id));
  }
}

function priceOf({ rechargeId, costItem: [cost] }: Pack): string {
  if (rechargeId > 0) return getPrizeStr(RechargeCfg.instance.getRecharCfgByIndex(rechargeId)?.price ?? 0);
  return cost && cost[1] > 0 ? `${cost[1]}${getItemNameById(cost[0])}` : "免费";
}
