/*
 * Shows one bag record on a card and reports to QuickUseCtrl once the player has used or dismissed
 * it. The card never closes itself: the controller answers by closing the window or by opening it
 * with the next waiting record. Bag updates only refresh the record shown, and its place among the
 * field cards is held from opening to closing.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { useItem } from "../bag/useItem";
import { getColorById, getNameById } from "../common/items";
import { isFrontCard, setFieldCard } from "../core/fieldCards";
import type { ItemRecord } from "../player/messages";
import { QuickUseCtrl } from "./QuickUseCtrl";
import { QuickUseUI } from "./ui/QuickUseUI";

/** Offers the item that the player has gained last; a tap uses all of it. */
export class QuickUse extends QuickUseUI {
  private record: ItemRecord | null = null;

  protected override initialize(): void {
    super.initialize();
    this.zOrder = 3;
    this.useBtn.on("click", this, this.use);
    this.closeBtn.on("click", this, this.answer);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.recount);
    this.addAutoListener(GlobalData.dispatcher, "FIELD_CARDS_CHANGE", this, this.onUpdateMainUIVisible);
  }

  override onOpened(): void {
    setFieldCard("item", true);
    super.onOpened();
  }

  protected override onCloseed(): void {
    super.onCloseed();
    setFieldCard("item", false);
  }

  protected override onUpdateMainUIVisible(): void {
    super.onUpdateMainUIVisible();
    // Can only hide: what the base class has made invisible stays so, even if this card is in
    // front.
    this.visible &&= isFrontCard("item");
  }

  protected override setOpenParam(record: ItemRecord | null): void {
    if (!record) return;
    const [id] = record;
    this.record = record;
    this.item.data = record;
    this.nameTxt.text = getNameById(id);
    this.nameTxt.color = getColorById(id);
  }

  /** Some of it may have been used or gained elsewhere. */
  private recount(): void {
    // Without a record both ids fall back to 0. A record that is gone from the bag is kept as it
    // was; its removal reaches the controller by another event.
    const [id = 0, , uid = 0] = this.record ?? [];
    const now = BagModel.instance.getItemsById(id).find((item) => item[2] === uid);
    if (now) this.setOpenParam(now);
  }

  private use(): void {
    if (!this.record) return;
    // The second field is the count, so a record of 2 uses both.
    useItem(this.record, this.record[1]);
    this.answer();
  }

  private answer(): void {
    if (this.record) QuickUseCtrl.instance.answered(this.record);
  }
}
