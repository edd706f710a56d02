/*
 * Turns the table of packs into rows for a claim page: one for the pack, and one for the price
 * that comes back. The states come from ZerobuyModel, and buying and claiming go out through
 * ZerobuyCtrl. An answer from the server reaches the page as ZERO_BUY_UPDATE.
 */
import { useCurrencyConfirm } from "../common/costs";
import { DataCfg } from "../config/DataCfg";
import { INGOT } from "../player/currencies";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { ZerobuyCtrl } from "./ZerobuyCtrl";
import { ZerobuyModel } from "./ZerobuyModel";

/** Rows of what comes back stand behind those of the packs. */
const EXTRA = 100;

/** Packs for nothing: what they cost comes back on the third day. */
export class ZeroBuyPanel extends ClaimPage {
  protected readonly title = "0元购";
  protected readonly about = "购买礼包，三日后\n全额返还元宝";
  protected readonly changes = ["ZERO_BUY_UPDATE"] as const;

  protected override ask(): void {
    ZerobuyCtrl.instance.getZeroBuyInfo();
  }

  protected get rows(): readonly Claimable[] {
    const model = ZerobuyModel.instance;
    return DataCfg.rows("zero_buy").flatMap(({ id, name, price, rewards }): Claimable[] => {
      const claim = (): void => ZerobuyCtrl.instance.getZeroBuyReward(id);
      // The request goes out from the callback of the confirmation, not from the click itself.
      const buy = (): void => useCurrencyConfirm(INGOT, price, () => ZerobuyCtrl.instance.GetZeroBuyBuy(id));
      const state = model.getZeroBuyRewardState(id);
      const extra = model.getZeroBuyExtraRewardState(id);
      const pack: Claimable = { id, text: name, rewards, state, claim, go: [`${price}元宝`, buy] };
      // Pack 3 gets the second row 103, so the ids stay apart while the table's ids are below 100.
      // Its claim still sends 3, as the pack's own does.
      const back: Claimable = {
        id: id + EXTRA,
        text: `${name}返还`,
        rewards: [[INGOT, price]],
        state: extra,
        claim,
        lock: "三日后返还",
      };
      // The returned price gets its row once the pack has left notYet.
      return state === ClaimState.notYet ? [pack] : [pack, back];
    });
  }
}
