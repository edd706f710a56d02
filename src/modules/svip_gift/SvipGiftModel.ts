import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { glovesFacts } from "../gloves/facts";
import { GlovesModel } from "../gloves/GlovesModel";
import type { svipGifts } from "./messages";
import { LOOKS, RINGS } from "./types";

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

  /** Looks are sold once each before any of them is sold again. */
  limitOf({ type, limitBuy }: RowOf<"svip_gift">): number {
    return type === LOOKS && !this.isPassStep3() ? 1 : limitBuy;
  }

  isPassStep3(): boolean {
    return this.packsOf(LOOKS).every(({ rechargeId }) => this.getSvipGiftBuyNumById(rechargeId) > 0);
  }

  isLimitBuy4(rechargeId: number): boolean {
    return this.getSvipGiftBuyNumById(rechargeId) > 0;
  }

  /** What stands for all packs of a type. */
  getModelInfoByType(type: number): { readonly showId: number; readonly power: number } {
    const best = this.packsOf(type).at(-1);
    return { showId: best?.show ?? 0, power: best?.fighting ?? 0 };
  }

  isSoldOut(pack: RowOf<"svip_gift">): boolean {
    if (pack.type === RINGS) return this.isLimitBuy4(pack.rechargeId);
    return this.getSvipGiftBuyNumById(pack.rechargeId) >= this.limitOf(pack);
  }

  /** Why a pack can't be had yet; "" when it can. Rings come one after the other. */
  lockOf({ type, rechargeId }: RowOf<"svip_gift">): string {
    if (type !== RINGS || GlovesModel.instance.glovesInfo?.[3] === rechargeId) return "";
    return glovesFacts.isOwned() ? "请先购买前一枚戒指礼包" : "请先激活鬼玺神戒";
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
