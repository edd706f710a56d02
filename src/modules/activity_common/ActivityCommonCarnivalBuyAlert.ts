/*
 * Shows one exchange row with its rewards and price, and sends the exchange once the player
 * agrees. The row comes in through setOpenParam as a tuple with both activity ids and stays in
 * goods until buy reads it back. Nothing is counted here: the model learns of the exchange from
 * the server's next exchange message.
 */
import type { RowOf } from "../../../content/table";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { getIconById } from "../common/items";
import { centreItems } from "../item/centreItems";
import { ActivityCommonCtl } from "./ActivityCommonCtl";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonCarnivalBuyAlertUI } from "./ui/ActivityCommonCarnivalBuyAlertUI";

type Goods = readonly [main: number, sub: number, row: RowOf<"activity_common_carnival">];

/** Asks once more before tokens are exchanged. */
export class ActivityCommonCarnivalBuyAlert extends ActivityCommonCarnivalBuyAlertUI {
  private goods: Goods | null = null;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlBtn.style, { fontSize: 28, align: "center", valign: "middle", bold: true });
    this.btnBuy.on("click", this, this.buy);
  }

  protected override setOpenParam(goods: Goods | null): void {
    this.goods = goods;
    // With null the widgets keep what they showed, but buy does nothing, since goods is cleared
    // first.
    if (!goods) return;
    const [, sub, { id, num, condition, cost, award }] = goods;
    const model = ActivityCommonModel.instance;
    const isUnlocked = model.isExchageUnlock(sub, condition);
    const isUsedUp = isUnlocked && model.getExchageCount(sub, id) === num;
    centreItems(this.listReward, award, this.width);
    // A locked row never counts as used up, so its tip is the one about unlocking.
    this.tipTxt.text = isUnlocked ? (isUsedUp ? "兑换次数不足" : "") : "兑换上一档奖励解锁";
    this.btnBuy.visible = isUnlocked && !isUsedUp;
    const [item, price] = cost[0] ?? [0, 0];
    // With a price of 5, holding 5 gives white and holding 4 gives red. The colour does not affect
    // the button.
    const color = getPropCountById(item) >= price ? "#ffffff" : "#f5424f";
    const icon = `<img src='${getIconById(item, true)}' style='width: 30px; height: 30px;'/>`;
    this.htmlBtn.innerHTML = `${icon}<span style='color: ${color}'>${price}</span>`;
  }

  private buy(): void {
    if (!this.goods) return;
    const [main, sub, { id, cost }] = this.goods;
    const [item, price] = cost[0] ?? [0, 0];
    useCurrencyConfirm(item, price, () => {
      ActivityCommonCtl.instance.reqServerActivityBaseOperate(main, sub, [id]);
      this.close();
    });
  }
}
