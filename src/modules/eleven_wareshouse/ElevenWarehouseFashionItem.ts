/*
 * Shows one shelf with its picture, its chosen state and a red dot. The picture's file name is
 * built from the group number, and the dot is looked up again at each update of the sets.
 */
import { GlobalData } from "../../base/GlobalData";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { ElevenWarehouseFashionItemUI } from "./ui/ElevenWarehouseFashionItemUI";

/** A shelf of the wardrobe, by its group. */
export class ElevenWarehouseFashionItem extends ElevenWarehouseFashionItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.showDot);
    this.showDot();
  }

  override setData(groupId: number | null): void {
    super.setData(groupId);
    this.icon.skin = `elevenWarehouse/img_gui_${groupId}.png`;
    this.showDot();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.frameImg.visible = value;
    this.stateImg.visible = !value;
  }

  private showDot(): void {
    // isGroupRed answers with a list, and only its first value, the flag, is taken for the dot.
    [this.rpImg.visible] = ElevenWarehouseModel.instance.isGroupRed(this.data ?? 0);
  }
}
