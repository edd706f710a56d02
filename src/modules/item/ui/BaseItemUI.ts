/*
 * Lays out the slot of an item in a square of 100 by 100: background, frame, icon, three corner
 * boxes and three texts. It only places the parts and sets how they start; frame, level and name
 * begin hidden until other code shows them.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";

export const EMPTY_SLOT = "item/img_fenjie_daojuk.png";
export const NAME_SIZE = 20;

/**
 * Right and bottom corner boxes are anchored at their far edge, so they grow inwards from 94 and
 * keep the margin of 6. The level and the count share one place. The name lies below the square
 * and is wider than it, from -20 to 120.
 */
export class BaseItemUI extends layout(ItemRender<ItemRecord>, { width: 100, height: 100 }, [
  { type: "Image", var: "_qualityBg", skin: EMPTY_SLOT, width: 100, height: 100 },
  {
    type: "Image",
    var: "_frameImg",
    skin: "common/frame_common_xianzhong.png",
    width: 100,
    height: 100,
    visible: false,
  },
  { type: "Image", var: "_icon", width: 100, height: 100 },
  { type: "Box", var: "leftTop", x: 6, y: 6 },
  { type: "Box", var: "leftBottom", x: 6, y: 94, anchorY: 1 },
  { type: "Box", var: "rightTop", x: 94, y: 6, anchorX: 1 },
  {
    type: "Text",
    var: "_levelTxt",
    x: 6,
    y: 70,
    width: 86,
    align: "right",
    fontSize: 18,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#14100c",
    visible: false,
  },
  {
    type: "Text",
    var: "_nameTxt",
    x: -20,
    y: 104,
    width: 140,
    align: "center",
    fontSize: NAME_SIZE,
    bold: true,
    stroke: 3,
    strokeColor: "#0a1416",
    visible: false,
  },
  {
    type: "Text",
    var: "_numTxt",
    x: 6,
    y: 70,
    width: 86,
    align: "right",
    fontSize: 18,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#14100c",
  },
]) {}
