/*
 * Lays out a 460 by 100 row for one material, with its icon, its name and a line about what it
 * yields. That line is split in three, so code fills in just qualityTxt, centred between two fixed
 * words.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

const text = { type: "Text", fontSize: 22, height: 30, valign: "middle", color: "#b8bfc9" } as const;

export class XiLianMatItemUI extends layout(BaseView, { width: 460, height: 100, mouseEnabled: true }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 460,
    height: 100,
  },
  { type: BaseItem, var: "item", x: 14, y: 10, scaleX: 0.8, scaleY: 0.8 },
  { ...text, var: "nameTxt", x: 112, y: 16, fontSize: 24, bold: true },
  { ...text, text: "获得一条", x: 112, y: 54 },
  { ...text, var: "qualityTxt", x: 202, y: 54, width: 116, align: "center", bold: true },
  { ...text, text: "属性", x: 320, y: 54 },
]) {}
