/*
 * Lays out one row of the mail list, with an icon, a title, the time left and a preview of the
 * gifts, which EmailItem fills.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { Mail } from "../messages";

/**
 * previewBox takes no mouse input, so a tap on a gift counts for the row. stateImg lies over it,
 * which works because taken gifts have no preview.
 */
export class EmailItemUI extends layout(ItemRender<Mail>, { width: 648, height: 112, mouseEnabled: true }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 648,
    height: 112,
  },
  { type: "Image", var: "iconImg", x: 18, y: 16, width: 80, height: 80 },
  { type: "Text", var: "nameTxt", x: 116, y: 41, width: 300, overflow: "hidden", fontSize: 26, bold: true },
  { type: "Text", var: "timeTxt", x: 424, y: 78, width: 200, align: "right", fontSize: 20, color: "#ff7462" },
  { type: "Box", var: "previewBox", x: 426, y: 14, width: 200, height: 56, mouseEnabled: false },
  {
    type: "Image",
    var: "stateImg",
    skin: "common/img_common_yilingqu.png",
    x: 508,
    y: 8,
    width: 116,
    height: 66,
    visible: false,
  },
  { ...redDot, var: "RpImg", x: 626, y: -4 },
]) {}
