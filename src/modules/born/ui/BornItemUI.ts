/*
 * Lays out a task row: reward on the left, two lines of text, and the button or the finished mark
 * on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * The text ends at 112 + 370 = 482, just before the button at 492.
 */
const line = { type: "Text", x: 112, width: 370, height: 32, valign: "middle", fontSize: 24 } as const;

/**
 * The button and the mark overlap on purpose of space, as BornItem shows only one of them at a
 * time.
 */
export class BornItemUI extends layout(ItemRender<number>, { width: 660, height: 92 }, [
  { type: "Image", skin: "common/floor_zz_tiaojian.png", sizeGrid: "24,24,24,24", width: 660, height: 92 },
  { type: "Image", var: "lineImg", skin: "common/img_common_fenge.png", x: 20, y: 90, width: 620, height: 2 },
  { type: BaseItem, var: "item", x: 16, y: 6, scaleX: 0.8, scaleY: 0.8 },
  { ...line, var: "desTxt", y: 14, color: "#ffffff" },
  { ...line, var: "barTxt", y: 48 },
  {
    type: "Button",
    var: "btn",
    skin: "common/btn_common_duananniu.png",
    label: "领取",
    x: 492,
    y: 17,
    width: 150,
    height: 58,
    labelSize: 24,
    labelBold: true,
    labelColors: "#382b25",
  },
  { type: "Image", var: "img", skin: "common/img_common_yiwancheng.png", x: 510, y: 6, width: 112, height: 80 },
]) {}
