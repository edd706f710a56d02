/*
 * Shows the gifts of the spirit event in one class for four windows, with the panel id picking
 * list and texts. Each row joins a config gift with its progress and claim in DrawModel. Rows with
 * a recharge product are bought with a payment, the others are claimed through DrawCtrl.
 */
import { Channel } from "../../net/Channel";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { DrawCtrl } from "./DrawCtrl";
import { DrawModel } from "./DrawModel";
import { askSpaceGifts } from "./messages";

const SPIRITS = 460;

/** The lists of the event, by their windows. */
const pages: Readonly<Record<number, readonly [page: number, title: string, about: string]>> = {
  616: [1, "通灵宝藏", "通灵寻访次数越多\n宝藏越丰厚"],
  902511: [2, "通灵礼包", "本周限定礼包\n每种限购一次"],
  902512: [3, "通灵馈赠", "每周通灵寻访\n即可领取馈赠"],
  902513: [4, "累充好礼", "本周累计充值\n领取超值好礼"],
};

/** What draws for spirits and payments bring while the event lasts. */
export class DrawSpaceGiftPanel extends ClaimPage {
  protected title = "";
  protected about = "";
  protected readonly changes = ["DRAW_GIFT_SPACE", "BAG_UPDATE"] as const;

  /**
   * The end that came with the gift state, or 0 before that.
   */
  protected override get end(): number {
    return DrawModel.instance._giftSpace?.[2] ?? 0;
  }

  override onOpened(): void {
    // The leading comma skips the page number, which rows reads for itself.
    [, this.title = "", this.about = ""] = pages[this.panelId] ?? [];
    super.onOpened();
  }

  protected override ask(): void {
    Channel.instance.publish(askSpaceGifts, []);
  }

  protected get rows(): readonly Claimable[] {
    const { instance: model } = DrawModel;
    return model.spaceArry(pages[this.panelId]?.[0] ?? 0).map((row): Claimable => {
      const {
        id,
        rechargeId,
        price: [price],
        text,
      } = row;
      // Null for a gift without a recharge id. Whether there is a product decides below on
      // rewards, progress, state and button.
      const product = rechargeId > 0 ? RechargeCfg.instance.getRecharCfgByIndex(rechargeId) : null;
      const [, reached, needed] = model.getGiftData(id);
      // Without data getGiftData gives zeros, and 0 of 0 must not count as reached.
      const isReached = needed > 0 && reached >= needed;
      const take = (): void => DrawCtrl.instance.DrawTimesGiftBuyReq(id);
      // A product brings its own rewards, has no progress and never becomes ready, so its button
      // with the price is the way to get it. For other gifts progress stops at the need: 12 of 10
      // shows 10 of 10.
      return {
        id,
        text,
        rewards: product?.rewards ?? row.rewards,
        progress: product ? undefined : [Math.min(reached, needed), needed],
        state: model.isSpaceGiftTaken(id)
          ? ClaimState.claimed
          : isReached && !product
            ? ClaimState.ready
            : ClaimState.notYet,
        claim: () => (price && getPropCountById(price[0]) < price[1] ? useCurrencyConfirm(...price, take) : take()),
        go: product ? [`${product.price}元`, () => buyAfterFirstPay(rechargeId)] : ["前往", goDrawing],
      };
    });
  }

  protected override get foot(): ClaimFoot {
    // The count comes from the last gift of the first list, whichever window is open; it is 0
    // while there is no data for that gift.
    const rows = DrawModel.instance.spaceArry(1);
    const [, draws] = DrawModel.instance.getGiftData(rows.at(-1)?.id ?? 0);
    return { text: `通灵寻访寻访次数：${draws}`, button: ["前往寻访", goDrawing] };
  }
}

const goDrawing = (): void => WindowManager.instance.openByActionId(SPIRITS);
