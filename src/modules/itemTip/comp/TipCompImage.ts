import { checkShowCompImage } from "../../item/ItemUtil";
import type { ItemRecord } from "../../player/messages";
import { TipCompImageUI } from "../ui/TipCompImageUI";

/** The title or head that an item grants; hidden for others. */
export class TipCompImage extends TipCompImageUI {
  override setData(record: ItemRecord | null): void {
    super.setData(record);
    const [isShown, picture] = record ? checkShowCompImage(record) : [false, ""];
    this.visible = isShown && picture !== "";
    this.img.skin = picture;
  }
}
