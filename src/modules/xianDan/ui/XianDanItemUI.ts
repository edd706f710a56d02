/*
 * Lays out one row of a list whose entries are numbers: icon, name, held count, an attribute with
 * its value, and the amount used. The frame and the selection image both fill the row, and the
 * latter starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Spread first in each entry, so that the entry's own keys win: nameTxt ends up with fontSize 26,
 * not 22.
 */
const text = { type: "Text", height: 32, valign: "middle", fontSize: 22, mouseEnabled: false } as const;

export class XianDanItemUI extends layout(ItemRender<number>, { width: 664, height: 128, mouseEnabled: true }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 664,
    height: 128,
  },
  { type: BaseItem, var: "item", x: 20, y: 14 },
  { ...text, var: "nameTxt", x: 140, y: 24, width: 250, fontSize: 26, bold: true },
  { ...text, var: "heldTxt", x: 140, y: 70, width: 200, color: "#b8bfc9" },
  { ...text, var: "attrTxt", x: 400, y: 24, width: 100, color: "#b8bfc9" },
  { ...text, var: "valueTxt", x: 490, y: 24, width: 150, color: "#2be45c" },
  { ...text, var: "usedTxt", x: 400, y: 70, width: 240, color: "#ffffff" },
  {
    type: "Image",
    var: "selectImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    width: 664,
    height: 128,
    visible: false,
  },
  { ...redDot, var: "dotImg", x: 630, y: 6 },
]) {}
