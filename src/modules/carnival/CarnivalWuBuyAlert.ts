/*
 * Shows one carnival_wubox row with its rewards and its cost against what the player holds, and
 * sends the exchange. setOpenParam stores the row and fills the view; the click handler, set once
 * in initialize, reads the stored row. The window closes right after the request, without waiting
 * for the reply.
 */
import type { RowOf } from "../../../content/table";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { fillSlots } from "../item/fillSlots";
import { CarnivalCtrl } from "./CarnivalCtrl";
import { CarnivalModel } from "./CarnivalModel";
import { CarnivalWuBuyAlertUI } from "./ui/CarnivalWuBuyAlertUI";

const [SLOT, MIDDLE] = [110, 334];

/** Exchanges one of the five boxes. */
export class CarnivalWuBuyAlert extends CarnivalWuBuyAlertUI {
  private box: RowOf<"carnival_wubox"> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.btnBuy.label = "兑换";
    this.btnBuy.on("click", this, () => {
      if (this.box) CarnivalCtrl.instance.ReqGetWuBoxAward(this.box.id);
      this.close();
    });
  }

  protected override setOpenParam(box: RowOf<"carnival_wubox"> | null): void {
    this.box = box;
    if (!box) return;
    const { lastBox } = CarnivalModel.instance;
    const [itemId, count] = box.cost[0] ?? [0, 0];
    const held = getPropCountById(itemId);
    this.titleTxt.text = box.name;
    const slots = [this.reward1, this.reward2, this.reward3, this.reward4];
    fillSlots(slots, box.award);
    // Centres the filled slots on MIDDLE: 2 rewards give 334 - 2 * 110 / 2 = 224, so they stand at
    // 224 and 334. More rewards than slots count as four.
    const left = MIDDLE - (Math.min(slots.length, box.award.length) * SLOT) / 2;
    for (const [i, slot] of slots.entries()) slot.x = left + i * SLOT;
    this.btnBuy.visible = lastBox === box.condition;
    // With lastBox at 1, box 3 shows the tip as 2 > 1, and box 2 doesn't as 1 > 1, if their
    // condition is above 0.
    this.tipTxt.visible = box.condition > 0 && box.id - 1 > lastBox;
    this.costImg.skin = getIconById(itemId, true);
    this.costTxt.text = `${held}/${count}`;
    this.costTxt.color = held >= count ? COLOR_GREEN : COLOR_RED;
  }
}
