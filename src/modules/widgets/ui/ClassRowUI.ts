/*
 * Lays out a row that can look like a main entry or a smaller one below it, with `zhulei` filling
 * the row and `zilei` set in by 10 pixels at either side. Text, arrow and red dot serve both.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { ClassRowData } from "../ClassList";

/**
 * The arrow's pivot is its middle, 13 of 26, so it can be turned in place at half the row's
 * height.
 */
export class ClassRowUI extends layout(ItemRender<ClassRowData>, { width: 180, height: 62 }, [
  {
    type: "Image",
    var: "zhulei",
    skin: "common/btn_zhandou_huang.png",
    sizeGrid: "20,20,20,20",
    width: 180,
    height: 62,
  },
  { type: "Image", var: "zilei", sizeGrid: "20,20,20,20", x: 10, y: 2, width: 160, height: 56 },
  { type: "Text", var: "dataText", y: 1, height: 58, align: "center", valign: "middle", bold: true },
  {
    type: "Image",
    var: "jiantou",
    skin: "common/btn_common_jiantou.png",
    x: 154,
    y: 31,
    width: 26,
    height: 26,
    pivotX: 13,
    pivotY: 13,
  },
  { ...redDot, var: "redDot", x: 158, y: -4 },
]) {}
