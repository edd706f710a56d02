/*
 * Sends the uid of the shown bag record to BagCtrl when the button inherited from TipCompGoUI is
 * clicked, then raises "worn" on itself.
 */
import { BagCtrl } from "../../bag/BagCtrl";
import { TipCompGoUI } from "../ui/TipCompGoUI";

/** Puts a piece of equipment from the bag on. */
export class TipCompWear extends TipCompGoUI {
  protected override initialize(): void {
    super.initialize();
    this.btnUse.label = "穿戴";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnUse, "click", this, this.wear);
  }

  private wear(): void {
    // Index 2 of a record is its uid, which tells apart two pieces with the same item id.
    if (this.data) BagCtrl.instance.wear([this.data[2]]);
    this.event("worn");
  }
}
