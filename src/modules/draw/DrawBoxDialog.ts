/*
 * Shows the possible contents of one box and the key it costs, and opens it on request. The id
 * from setOpenParam drives everything else: the price, the list and the request are derived from
 * it. Bag and box events run refresh again, so the count of keys stays current while the dialog is
 * open.
 */
import { GlobalData } from "../../base/GlobalData";
import { openBagItemTip, openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { DrawBoxCfg } from "../config/drawGiftTables";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { DrawBoxCtrl } from "./DrawBoxCtrl";
import { DrawBoxModel } from "./DrawBoxModel";
import { DrawBoxDialogUI } from "./ui/DrawBoxDialogUI";

const [ENOUGH, SHORT] = ["#2be45e", "#ef432c"];

/** What a box may hold, and the key that opens it. */
export class DrawBoxDialog extends DrawBoxDialogUI {
  private readonly list = CustomList.create("v", 0, 0, 552, 300, BaseItem, 10, 5) as CustomList<ItemRecord>;
  private id = 0;

  /**
   * Only the first price of a box counts. An id without a row or price gives [0, 0], so callers
   * can take it apart without a check.
   */
  private get price(): readonly [itemId: number, count: number] {
    return DrawBoxCfg.instance.getConfig(this.id)?.price[0] ?? [0, 0];
  }

  protected override initialize(): void {
    super.initialize();
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
    this.openBtn.on("click", this, this.openBox);
    this.openImg.on("click", this, () => {
      const [itemId] = this.price;
      // The tip gets the number the player holds, not the number the box costs.
      openBagItemTip([itemId, getPropCountById(itemId), 0, null]);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DRAW_BOX_STATE", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.refresh);
  }

  protected override setOpenParam(param: readonly [id: number] | null): void {
    if (!param) return;
    // Must come first, since the pool and the price below are looked up by this id.
    [this.id] = param;
    // A list cell takes an item record of four fields, so the pair is filled up with 0 and null.
    this.list.datas = DrawBoxModel.instance.getpoolFun(this.id).map(([itemId, count]) => [itemId, count, 0, null]);
    this.refresh();
  }

  private refresh(): void {
    const row = DrawBoxCfg.instance.getConfig(this.id);
    // An event may arrive while the id has no row, as with the initial 0; the parts then keep what
    // they show.
    if (!row) return;
    const [itemId, need] = this.price;
    const held = getPropCountById(itemId);
    this.nameBox.text = row.name;
    this.openImg.skin = getIconById(itemId, true);
    this.openTex.text = `${held}/${need}`;
    this.openTex.color = held >= need ? ENOUGH : SHORT;
  }

  private openBox(): void {
    const [itemId, need] = this.price;
    // With a price of 3 and 1 key held, 2 are missing and the alert asks for those 2. At 0 or
    // below the request goes out.
    const missing = need - getPropCountById(itemId);
    if (missing > 0) openLackPropAlert(itemId, missing);
    else DrawBoxCtrl.instance.getDrawOpenBox(this.id);
  }
}
