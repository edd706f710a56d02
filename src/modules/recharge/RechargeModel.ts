import { GlobalData } from "../../base/GlobalData";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Recharged } from "./messages";

const REBATE_SHARES = [360006, 360005];
/** These are known only once the server has told what was paid. */
const WAITING_FOR_RECORD = [107, 108, 109];

/** What the player has paid for. */
export class RechargeModel {
  static get instance(): RechargeModel {
    return ModulesUtil.getInstance(RechargeModel);
  }

  /** On Alipay nothing at this price is sold. */
  readonly viruz_high_price = 998;

  /** How often each product was bought. */
  _rechargeTable = new Map<number, number>();
  /** How often the first bonus of a product was used since it was last given anew. */
  _rechargeResetCountTable: readonly (readonly [index: number, count: number])[] = [];
  _totalAmount = 0;
  _todayAmount = 0;
  /** What is still to be rebated. */
  _amount = 0;
  /** Nothing is known yet. */
  _ischouzhi = true;
  _showMax = false;

  getRechargeInfoReply([, bought, usedUp, total, today, toRebate]: Recharged): void {
    if (!bought) return;
    for (const [index, count] of bought) {
      if (!this._ischouzhi && count > (this._rechargeTable.get(index) ?? 0)) announce(index);
      this._rechargeTable.set(index, count);
    }
    this._ischouzhi = false;
    this._showMax = true;
    this._rechargeResetCountTable = usedUp;
    this._totalAmount = total;
    this._todayAmount = today;
    this._amount = toRebate;
    this.setRedDot();
    GlobalData.dispatcher.event("UPDATE_RECHARGE_INFO");
  }

  setRedDot(): void {
    const rebates = REBATE_SHARES.map((id) => {
      const [percent = 0] = BlendCfg.instance.getIntParam(id) ?? [];
      return Math.ceil((this._amount * percent) / 100);
    });
    RedPointCtrl.instance.setRPProperty(
      "appFanliRP",
      rebates.some((rebate) => rebate > 0),
    );
  }

  /** All that was bought, at the prices of today. */
  getTotalCharge(): number {
    const priceOf = (index: number): number => RechargeCfg.instance.getRecharCfgByIndex(index)?.price ?? 0;
    return [...this._rechargeTable].reduce((sum, [index, count]) => sum + priceOf(index) * count, 0);
  }

  getRechargeCountByIndex(index: number): number | undefined {
    return this._rechargeTable.get(index);
  }

  getRechargeResetCountByIndex(index: number): 0 | 1 {
    return WAITING_FOR_RECORD.includes(index) && !this._showMax ? 0 : 1;
  }

  getShow(): boolean {
    return this._showMax;
  }

  /** Whether the next purchase still brings the first bonus. */
  doubleFun(index: number): boolean {
    const [, used = 0] = this._rechargeResetCountTable.find(([known]) => known === index) ?? [];
    return used <= 0;
  }
}

function announce(index: number): void {
  const { broadcast = 0 } = RechargeCfg.instance.getRecharCfgByIndex(index) ?? {};
  if (broadcast > 0) ChatCtrl.instance.sendBroadCastMsgToChat(broadcast);
}
