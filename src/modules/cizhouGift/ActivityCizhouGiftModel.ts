/*
 * Keeps the latest gifts message and derives the template, the end, the bought counts and the red
 * dot from it. New information is stored first, then announced, then used for the dot. The
 * controller also asks for the dot alone when bag, money or VIP level change.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import type { Gifts } from "./messages";

const GIFTS = 86120;

/** The packs of the festival, and how often each was bought. */
export class ActivityCizhouGiftModel {
  static get instance(): ActivityCizhouGiftModel {
    return ModulesUtil.getInstance(ActivityCizhouGiftModel);
  }

  /**
   * Null until the first message; the getters then answer 0.
   */
  private info: Gifts | null = null;

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(GIFTS, "rpCizhouGift");
  }

  updatePnlInfo(info: Gifts): void {
    this.info = info;
    GlobalData.dispatcher.event("ActivityCizhou_GiftUpdate");
    this.updateRp();
  }

  get tempateId(): number {
    return this.info?.[0] ?? 0;
  }

  getEndTime(): number {
    return this.info?.[2] ?? 0;
  }

  /**
   * A pack that the message does not list counts as bought 0 times.
   */
  getBuyNum(giftId: number): number {
    return this.info?.[3].find(([id]) => id === giftId)?.[1] ?? 0;
  }

  /**
   * A limitBuy of 0 means no limit. With a limit of 3, two purchases leave a pack on sale and the
   * third sells it out.
   */
  getGiftList(templateId: number): readonly (readonly [row: RowOf<"operation_gift">, isSoldOut: boolean])[] {
    return DataCfg.rows("operation_gift")
      .filter((row) => row.templateId === templateId)
      .map((row) => [row, row.limitBuy > 0 && this.getBuyNum(row.id) >= row.limitBuy]);
  }

  updateRp(): void {
    const waits = this.getGiftList(this.tempateId).some(
      ([
        {
          svipLimit,
          cost: [price],
        },
        isSoldOut,
      ]) => {
        // A pack without a cost is payable by anyone; otherwise the first cost entry is the price.
        const isPayable = !price || getPropCountById(price[0]) >= price[1];
        return !isSoldOut && vipFacts.vipLevel() >= svipLimit && isPayable;
      },
    );
    RedPointCtrl.instance.setRPProperty("rpCizhouGift", waits);
  }
}
