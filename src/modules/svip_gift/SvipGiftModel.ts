import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { svipGifts } from "./messages";

/** These close when all that they sell is bought: the function has the number of its type. */
const SOLD_OUT_TYPES = [86299, 86297, 86302];
const CLOSED = 2;

/** How often the packs were bought that a paid level allows. */
export class SvipGiftModel {
  static get instance(): SvipGiftModel {
    return ModulesUtil.getInstance(SvipGiftModel);
  }

  private svipGiftInfo: Replied<typeof svipGifts>[0] | null = null;

  get dataReady(): boolean {
    return this.svipGiftInfo !== null;
  }

  getSvipGiftInfoReply([records]: Replied<typeof svipGifts>): void {
    this.svipGiftInfo = records;
    GlobalData.dispatcher.event("LIMIT_PACK_UPDATE");
    for (const type of SOLD_OUT_TYPES) {
      const isSoldOut = this.packsOf(type).every((pack) => this.isSoldOut(pack));
      if (isSoldOut) FuncOpenModel.instance.setActionOpen(type, CLOSED);
    }
  }

  packsOf(type: number): readonly RowOf<"svip_gift">[] {
    return DataCfg.rows("svip_gift")
      .filter((pack) => pack.type === type)
      .sort((a, b) => a.sort - b.sort);
  }

  isSoldOut({ rechargeId, limitBuy }: RowOf<"svip_gift">): boolean {
    return this.getSvipGiftBuyNumById(rechargeId) >= limitBuy;
  }

  getSvipGiftBuyNumById(index: number): number {
    return this.svipGiftInfo?.find(([known]) => known === index)?.[1] ?? 0;
  }

  getSvipGiftBuyTimeById(index: number): number {
    return this.svipGiftInfo?.find(([known]) => known === index)?.[2] ?? 0;
  }

  /** Several packs at once are cheaper, as long as none of them is bought. */
  isOpenPack(type: number, index: number): boolean {
    const pack = this.packsOf(type).find(({ rechargeId }) => rechargeId === index);
    return !!pack?.packRecharge && this.packsOf(type).every((one) => this.getSvipGiftBuyNumById(one.rechargeId) === 0);
  }
}
