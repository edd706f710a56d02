import { PlatParams } from "../../base/platform/PlatParams";
import { useCurrencyConfirm } from "../common/costs";
import { getItemNameById } from "../common/items";
import { RechargeCfg } from "../config/RechargeCfg";
import { getPrizeStr } from "../recharge/prices";
import { type Claimable, ClaimState } from "./Claimable";

/** A pack that can be had a few times: for money, for items, or for nothing. */
export interface Pack {
  readonly id: number;
  readonly name: string;
  readonly rewards: Claimable["rewards"];
  readonly bought: number;
  /** 0 for as often as anybody likes. */
  readonly limit: number;
  /** Either the product that it is in the store, or what it costs. Free without both. */
  readonly product?: number;
  readonly cost?: readonly [itemId: number, count: number] | undefined;
  readonly lock?: string | false;
  /** Asks for it once it can be paid; products come by themselves. */
  buy(): void;
}

function priceOf({ product, cost }: Pack): string {
  if (product) return getPrizeStr(RechargeCfg.instance.getRecharCfgByIndex(product)?.price ?? 0);
  return cost && cost[1] > 0 ? `${cost[1]}${getItemNameById(cost[0])}` : "免费";
}

function pay({ product, cost, buy }: Pack): void {
  if (product) PlatParams.pay(product);
  else if (cost) useCurrencyConfirm(cost[0], cost[1], buy);
}

/** As a row among things to claim. */
export function packRow(pack: Pack): Claimable {
  const { id, name, rewards, bought, limit, lock } = pack;
  const isFree = !pack.product && !(pack.cost && pack.cost[1] > 0);
  const isSoldOut = limit > 0 && bought >= limit;
  const often = limit > 0 ? `　限购${bought}/${limit}` : "";
  return {
    id,
    text: `${name}<span style="color:#ffd592">　${priceOf(pack)}</span><span style="color:#b8bfc9">${often}</span>`,
    rewards,
    state: isSoldOut ? ClaimState.claimed : isFree && !lock ? ClaimState.ready : ClaimState.notYet,
    ...(lock && { lock }),
    claim: () => pack.buy(),
    go: ["购买", () => pay(pack)],
  };
}
