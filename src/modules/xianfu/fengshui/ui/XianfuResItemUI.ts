/*
 * Lays out a 149 by 181 card for a number, with a picture, two centred texts, a red dot, and a
 * frame that starts hidden and reaches 5 pixels past the card on every side.
 */
import { layout } from "../../../../engine/layout/layout";
import { redDot } from "../../../common/ui/panelParts";
import { ItemRender } from "../../../core/ItemRender";

/**
 * Spread first in both texts, so a key written after it wins.
 */
const text = { type: "Text", width: 149, align: "center", bold: true } as const;

export class XianfuResItemUI extends layout(ItemRender<number>, { width: 149, height: 181 }, [
  { type: "Image", skin: "pankou/img_fengshui_baijia.png", width: 149, height: 181 },
  { type: "Image", var: "icon", x: 17, y: 12, width: 115, height: 105 },
  { ...text, var: "nameTxt", y: 117, fontSize: 20, color: "#ffe9b8", stroke: 3, strokeColor: "#0a1416" },
  { ...text, var: "lvTxt", y: 147, fontSize: 20 },
  {
    type: "Image",
    var: "frameImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "30,30,30,30",
    x: -5,
    y: -5,
    width: 159,
    height: 191,
    visible: false,
  },
  { ...redDot, var: "dotImg", x: 116, y: 4 },
]) {}
