/*
 * Draws one decoration in the list of the panel. The level, taken from the id, decides the look:
 * 1100 is level 0, gray and 未激活, while 1102 shows Lv.2.
 */
import { XianfuDecorateCfg } from "../../config/estateTables";
import { levelOf } from "../fengShui";
import { canRaiseDecoration } from "../XianfuModel";
import { XianfuResItemUI } from "./ui/XianfuResItemUI";

const [STANDING, MISSING] = ["#4c5e8a", "#ff3e3e"];

/** A decoration of the estate, by its id. */
export class XianfuResItem extends XianfuResItemUI {
  override setData(id: number | null): void {
    super.setData(id);
    const row = XianfuDecorateCfg.instance.getCfgById(id ?? 0);
    // An id without a row leaves the former picture and texts standing.
    if (!row) return;
    const level = levelOf(row.id);
    this.icon.skin = `resources/ui/pankoufengshui/${row.icon}.png`;
    this.icon.gray = level === 0;
    this.nameTxt.text = row.name;
    this.lvTxt.text = level > 0 ? `Lv.${level}` : "未激活";
    this.lvTxt.color = level > 0 ? STANDING : MISSING;
    // Worked out only here, so a change in the bag shows after the data is set again.
    this.dotImg.visible = canRaiseDecoration(row.id);
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.frameImg.visible = value;
  }
}
