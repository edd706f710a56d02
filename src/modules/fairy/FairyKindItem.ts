/*
 * Shows one kind of escort with its duration, rewards and price, and sends it on a click. The
 * button's state is computed from FairyModel when a row is set, so FairyPanel hands over the rows
 * again at each update.
 */
import type { RowOf } from "../../../content/table";
import { getColorByQuality } from "../common/colours";
import { useCurrencyConfirm } from "../common/costs";
import { BOUND_INGOT } from "../player/currencies";
import { FairyCtrl } from "./FairyCtrl";
import { FairyModel } from "./FairyModel";
import { SendState } from "./messages";
import { FairyKindItemUI } from "./ui/FairyKindItemUI";

const MINUTE = 60_000;
/**
 * Rewards at 100 percent, without any luck counted in.
 */
const PLAIN = 100;

/** A kind of escort that the player can send: what it costs and brings. */
export class FairyKindItem extends FairyKindItemUI {
  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, this.send);
  }

  override setData(row: RowOf<"fairy"> | null): void {
    super.setData(row);
    if (!row) return;
    this.nameTxt.text = row.name;
    this.nameTxt.color = getColorByQuality(row.quality);
    // The table holds milliseconds: 900000 becomes 15 minutes.
    this.timeTxt.text = `用时${row.ms / MINUTE}分钟`;
    this.rewardList.array = FairyModel.instance.getFairyRewardShow(row.id, PLAIN, true);
    this.btn.label = row.price > 0 ? `${row.price}绑元` : "免费";
    // One escort at a time: an escort under way or waiting to be claimed blocks sending, as does a
    // used up daily count.
    this.btn.disabled = FairyModel.instance.sendState !== SendState.none || FairyModel.instance.sendsLeft <= 0;
  }

  private send(): void {
    const row = this.data;
    // The request sits in the callback, so nothing is sent until useCurrencyConfirm runs it.
    if (row) useCurrencyConfirm(BOUND_INGOT, row.price, () => FairyCtrl.instance.sendFairy(row.id));
  }
}
