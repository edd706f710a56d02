/*
 * Lists the packs of one tab as claimable rows. The function the page was opened with picks the
 * tab, the model supplies its packs, and buying goes out through the controller. The answer comes
 * back as `OPEN_AWARD_UPDATE`, the event named in `changes`.
 */
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { INGOT } from "../player/currencies";
import type { Claimable } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { packRow } from "../widgets/packRow";
import { OpenAwardCtrl } from "./OpenAwardCtrl";
import { FUNCTIONS, OpenAwardModel } from "./OpenAwardModel";

/** One of the three pages; which one, its function says. */
export class OpenAwardPage extends ClaimPage {
  protected readonly title = "开服特惠";
  protected readonly about = "开服七日限定礼包\n每份仅此一次";
  protected readonly changes = ["OPEN_AWARD_UPDATE"] as const;

  /**
   * Searches `FUNCTIONS` backwards, from function to tab: 27220 gives 2. A function that isn't
   * listed falls back to tab 1.
   */
  private get tab(): number {
    return Number(Object.entries(FUNCTIONS).find(([, funcId]) => funcId === this.funcId)?.[0] ?? 1);
  }

  protected override get end(): number {
    return FuncOpenModel.instance.getCloseType1CloseLevel3Time(this.funcId);
  }

  protected override ask(): void {
    OpenAwardCtrl.instance.getOpenReward();
  }

  /**
   * A pack sells once, so taken or not becomes 1 or 0 bought out of a limit of 1.
   */
  protected get rows(): readonly Claimable[] {
    const model = OpenAwardModel.instance;
    return model.types(this.tab).map(({ id, name, price, rechargeId, rebate, rewards }) =>
      packRow({
        id,
        rewards,
        limit: 1,
        bought: model.isTaken(id) ? 1 : 0,
        cost: [INGOT, price],
        product: rechargeId,
        name: `${name}<span style="color:#ef432c">　返利${rebate}%</span>`,
        // Asks to buy only if the bag has room for the rewards.
        buy() {
          if (canAddItemsByBagIdCount(formatItemData(rewards))) OpenAwardCtrl.instance.buyOpenReward(id);
        },
      }),
    );
  }
}
