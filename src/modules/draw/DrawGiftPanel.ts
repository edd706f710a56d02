/*
 * Lists the gifts of one counter, which the page's function picks from a fixed table. The rows
 * join the gift config with the counts and claims in DrawModel, and claiming goes out through
 * DrawCtrl. A function that isn't in the table gets empty texts and no rows.
 */
import { Channel } from "../../net/Channel";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { getNameById } from "../common/items";
import { DrawGiftCfg } from "../config/drawGiftTables";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { DrawCtrl } from "./DrawCtrl";
import { DrawModel } from "./DrawModel";
import { askGifts } from "./messages";

const DRAWS = 391;

interface Counter {
  /**
   * Counts from 1: DrawModel.getNum reads the count at type - 1, and the gift config is looked up
   * by the same number.
   */
  readonly type: number;
  readonly title: string;
  readonly about: string;
  /**
   * When empty, the foot shows no count.
   */
  readonly name: string;
  /** What a gift asks for. */
  asks(need: number): string;
}

/** The counters that draws of ten move, by the functions of their pages. */
const counters: Readonly<Record<number, Counter>> = {
  902508: {
    type: 1,
    title: "积分",
    about: "每10连寻访积分+1",
    name: "寻访积分",
    asks: (need) => `寻访积分达到${need}`,
  },
  902509: {
    type: 2,
    title: "非酋",
    about: "10连寻访未出现红色以上卡牌非酋值+1",
    name: "非酋值",
    asks: (need) => `非酋值达到${need}`,
  },
  902510: {
    type: 3,
    title: "欧气",
    about: "每10连寻访生成欧气值",
    name: "",
    // Need 0 has its own wording because DrawModel.isReached then wants a count of exactly 0, not
    // at least 0.
    asks: (need) => (need > 0 ? `10连寻访欧气值达到${need}` : "10连寻访欧气值为0"),
  },
};

/** What points, bad luck or good luck of the card draw bring. */
export class DrawGiftPanel extends ClaimPage {
  protected title = "";
  protected about = "";
  protected readonly changes = ["DRAW_GIFT_STATE", "BAG_UPDATE"] as const;

  private get counter(): Counter | undefined {
    return counters[this.funcId];
  }

  override onOpened(): void {
    // Set before super.onOpened(), so that the base class already finds the texts of this
    // function.
    this.title = this.counter?.title ?? "";
    this.about = this.counter?.about ?? "";
    super.onOpened();
  }

  protected override ask(): void {
    Channel.instance.publish(askGifts, []);
  }

  protected get rows(): readonly Claimable[] {
    const { counter } = this;
    const { instance: model } = DrawModel;
    // Without counts there are no rows: getNum would give 0, and a good luck gift with need 0
    // would look ready too early.
    if (!counter || !model._giftCount) return [];
    const { type } = counter;
    return DrawGiftCfg.instance.getGiftArray(type).map(({ id, gift, need, price: [price], rewards }) => {
      const isReached = model.isReached(type, need);
      const cost = price ? `，需${getNameById(price[0])}×${price[1]}` : "";
      const take = (): void => DrawCtrl.instance.DrawBuyReq(type, gift);
      // Progress is kept between 0 and need: 70 counted for a need of 50 shows 50 of 50. Need 0
      // gets no progress, as there is nothing to fill.
      return {
        id,
        rewards,
        text: counter.asks(need) + cost,
        progress: need > 0 ? ([Math.max(0, Math.min(need, model.getNum(type))), need] as const) : undefined,
        state: model.getState(type, gift) ? ClaimState.claimed : isReached ? ClaimState.ready : ClaimState.notYet,
        // Only a price the player can't cover goes through useCurrencyConfirm; otherwise the claim
        // is sent at once.
        claim: () => (price && getPropCountById(price[0]) < price[1] ? useCurrencyConfirm(...price, take) : take()),
        go: ["前往", goDrawing] as const,
      };
    });
  }

  protected override get foot(): ClaimFoot {
    const { type = 0, name = "" } = this.counter ?? {};
    return { text: name && `${name}：${DrawModel.instance.getNum(type)}`, button: ["前往寻访", goDrawing] };
  }
}

const goDrawing = (): void => BottomTabCtrl.instance.openTabByFunc(DRAWS);
