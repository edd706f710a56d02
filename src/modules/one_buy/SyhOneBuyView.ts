/*
 * Turns the packs of the window's function into the rows and footer of a ClaimPage. The inherited
 * funcId picks them from OneBuyModel, which lets one class serve several windows. Claims go
 * through OneBuyCtrl by pack id, while purchases go through checkVipBuy to PlatParams.pay.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { TimeUtil } from "../common/TimeUtil";
import { checkVipBuy } from "../common/vip";
import { DataCfg } from "../config/DataCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { getPrizeStr } from "../recharge/prices";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import type { OnePack } from "./messages";
import { OneBuyCtrl } from "./OneBuyCtrl";
import { OneBuyModel } from "./OneBuyModel";

/** Packs for one yuan, and a free one each day; each of three windows has its own. */
export class SyhOneBuyView extends ClaimPage {
  protected readonly title = "1元秒杀";
  protected readonly about = "每日一份免费礼包\n更有超值礼包低价抢购";
  protected readonly changes = ["ONEBUY_UPDATE", "UPDATE_RECHARGE_INFO"] as const;

  protected override get end(): number {
    return TimeUtil.getNextDay();
  }

  private get packs(): readonly OnePack[] {
    return OneBuyModel.instance.getAwardNode(this.funcId);
  }

  /**
   * A free pack that the server reports as notYet is offered as ready, since no payment comes
   * first; a paid one keeps its state. With svip 3 the text has （SVIP3） after the offer's name. A
   * missing table row gives no rewards, no level and an original price of 0.
   */
  protected get rows(): readonly Claimable[] {
    return this.packs.map(([id, index, state]): Claimable => {
      const row = DataCfg.getCfgById("one_buy", id);
      const offer = RechargeCfg.instance.getRecharCfgByIndex(index);
      const isFree = index === 0;
      const level = row?.svip ? `（SVIP${row.svip}）` : "";
      return {
        id,
        text: isFree ? "免费礼包" : `${offer?.name ?? ""}${level}　原价${row?.originPrice ?? 0}元`,
        rewards: row?.rewards ?? [],
        state: isFree && state === ClaimState.notYet ? ClaimState.ready : (state as ClaimState),
        claim: () => OneBuyCtrl.instance.getLoginRewardReward(id),
        go: DeviceInfoManager.isIOSShenhe() ? null : [`${getPrizeStr(offer?.price ?? 0)}抢购`, () => buy(id)],
      };
    });
  }

  /**
   * Offers the first pack in the list that costs something and is still notYet, and the button
   * buys that one alone. Once no such pack is left, there is no footer.
   */
  protected override get foot(): ClaimFoot | null {
    const next = this.packs.find(([, index, state]) => index > 0 && state === ClaimState.notYet);
    return next && !DeviceInfoManager.isIOSShenhe()
      ? { text: "今日秒杀进行中", button: ["一键购买", () => buy(next[0])] }
      : null;
  }
}

/**
 * Payment is made for the row's rechargeId, not for the pack id, and runs as the callback of
 * checkVipBuy. Without a row nothing happens.
 */
function buy(id: number): void {
  const row = DataCfg.getCfgById("one_buy", id);
  if (row) checkVipBuy(row.svip, () => PlatParams.pay(row.rechargeId));
}
