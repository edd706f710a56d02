/*
 * Shows the label of one hunt and a red dot while canDraw holds for it. The dot is worked out when
 * the hunt is set, and again at news of the blessing or the bag.
 */
import { GlobalData } from "../../base/GlobalData";
import { hunts } from "./hunts";
import { TreasureModel } from "./TreasureModel";
import { TreasureButtonItemUI } from "./ui/TreasureButtonItemUI";

/** Leads to another hunt. */
export class TreasureButtonItem extends TreasureButtonItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BLESSING_UPDATE", this, this.showDot);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.showDot);
  }

  override setData(type: number | null): void {
    super.setData(type);
    this.btn.label = hunts[type ?? -1]?.label ?? "";
    this.showDot();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.btn.selected = value;
  }

  private showDot(): void {
    // Compared with null because 0 is a hunt too.
    this.redImg.visible = this.data !== null && TreasureModel.instance.canDraw(this.data);
  }
}
