/*
 * Lays out a bubble with a fixed line of text, hidden at first and closed to the mouse.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Scaled by 0.7, it covers 140 by about 46.
 */
export class FirstPayTipUI extends layout(
  BaseView,
  { width: 200, height: 66, visible: false, mouseEnabled: false, scaleX: 0.7, scaleY: 0.7 },
  [
    { type: "Image", skin: "left_top/img_zjm_qipao.png", sizeGrid: "20,30,20,40", width: 200, height: 66 },
    { type: "Text", text: "首充送神兵", centerX: 0, y: 18, fontSize: 26, bold: true, color: "#8a1f12" },
  ],
) {}
