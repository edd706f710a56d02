/*
 * Lays out a list cell for a FunctionRow, with the name under the icon and two marks that start
 * hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { FunctionRow } from "../LeftBottomModel";

/**
 * The icon's middle is 21 + 36 = 57, half the cell's width. The dot begins 4 above the cell.
 */
export class BottomIconsItemUI extends layout(ItemRender<FunctionRow>, { width: 114, height: 100 }, [
  { type: "Image", var: "icon", x: 21, width: 72, height: 72 },
  {
    type: "Text",
    var: "nameTxt",
    y: 72,
    width: 114,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  {
    type: "Image",
    var: "sprintImg",
    skin: "common/quality_common_corner5.png",
    x: 4,
    width: 40,
    height: 40,
    visible: false,
  },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 78, y: -4, visible: false },
]) {}
