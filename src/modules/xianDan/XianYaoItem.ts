/*
 * Draws one tonic in a list cell: icon, grade and a dot if it can be taken now. As with pills,
 * setData and the items event both end in update, which reads the model again. Names and counts
 * are left to the panel, which shows them for the chosen tonic.
 */
import { GlobalData } from "../../base/GlobalData";
import { XianYaoItemUI } from "./ui/XianYaoItemUI";
import { XianDanModel } from "./XianDanModel";
import { XianDanUtil } from "./XianDanUtil";

/** A tonic in the strip of its kind. */
export class XianYaoItem extends XianYaoItemUI {
  protected override initialize(): void {
    super.initialize();
    this.item.needTip = this.item.nameVisible = this.item.numVisible = false;
    // Keeps the icon from taking the press, which is meant for the cell that holds it.
    this.item.mouseEnabled = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANDAN_ITEMS_UPDATE", this, this.update);
  }

  override setData(itemId: number | null): void {
    super.setData(itemId);
    this.update();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.tickImg.visible = value;
  }

  private update(): void {
    const itemId = this.data;
    if (!itemId) return;
    const grade = XianDanUtil.grade(itemId);
    this.item.data = [itemId, 0, 0, null];
    // The grade is the hundreds digit of the id: 13740134 has grade 1 and shows the box, while
    // 13740034 has 0, gets an empty text and hides it.
    this.gradeBox.visible = grade !== "";
    this.gradeTxt.text = grade;
    this.dotImg.visible = XianDanModel.instance.isUsable(itemId);
  }
}
