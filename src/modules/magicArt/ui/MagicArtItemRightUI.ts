/*
 * Lays out the row of a linked art: icon, name and description on the left, and the state of
 * learning on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * The unlock image covers the same area as the button with its price, so the renderer shows one or
 * the other. The red point is a child of lockBtn and disappears with it. The description ignores
 * the mouse, and its 200 pixels end at 320, just before the button at 330.
 */
export class MagicArtItemRightUI extends layout(ItemRender<number>, { width: 478, height: 124 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 478,
    height: 124,
  },
  { type: "Image", var: "skillIcon", x: 14, y: 16, width: 92, height: 92 },
  {
    type: "Text",
    var: "skillName",
    text: "秘术",
    x: 120,
    y: 18,
    width: 200,
    fontSize: 24,
    bold: true,
    color: "#ffd592",
  },
  { type: "HTMLDivElement", var: "skiiDes", x: 120, y: 54, width: 200, height: 60, mouseEnabled: false },
  { type: "Image", var: "unlock", skin: "common/img_common_yijihuo.png", x: 346, y: 24, width: 108, height: 76 },
  { type: "Image", var: "lockIcon", x: 348, y: 14, width: 32, height: 32 },
  { type: "Text", var: "lockNum", text: "0/1", x: 384, y: 19, width: 90, fontSize: 20 },
  {
    type: "Button",
    var: "lockBtn",
    skin: "common/btn_common_duananniu.png",
    label: "激活",
    x: 330,
    y: 52,
    width: 134,
    height: 56,
    labelSize: 24,
    labelBold: true,
    labelColors: "#382b25",
    child: [{ ...redDot, var: "rpImg", x: 116, y: -10 }],
  },
]) {}
