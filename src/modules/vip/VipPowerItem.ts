/*
 * Draws one row of a privilege list, an icon and a line of text on a background. Given null, the
 * row shows empty text, so words from an earlier entry do not stay behind.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";

/** One thing that a level allows. */
export class VipPowerItem extends layout(ItemRender<string>, { width: 530, height: 56 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 530, height: 56 },
  { type: "Image", skin: "common/icon_vip_tequan.png", x: 14, y: 12, width: 32, height: 32 },
  { type: "Text", var: "powerTxt", x: 58, width: 460, height: 56, valign: "middle", fontSize: 24, color: "#ffffff" },
]) {
  override setData(data: string | null): void {
    super.setData(data);
    this.powerTxt.text = data ?? "";
  }
}
