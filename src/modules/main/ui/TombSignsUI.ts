/*
 * Draws the state of the tomb: a wave bar, a layer text and two hidden signs for news. The view
 * takes no clicks, so they reach the button underneath.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Spread into the layer text, which stands above the bar. The bar's fill is inset by 2 on each
 * side of its backing: 84 by 10 within 88 by 14.
 */
const outlined = { bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

/** Lies over the button of the tomb. */
export class TombSignsUI extends layout(BaseView, { width: 104, height: 116, mouseEnabled: false }, [
  { type: "Image", skin: "zhujiemian/pro_zjm_bobg.png", sizeGrid: "0,9,0,9", x: 8, y: 62, width: 88, height: 14 },
  {
    type: "Image",
    var: "waveBar",
    skin: "zhujiemian/pro_zjm_xuetiaobo.png",
    sizeGrid: "0,7,0,7",
    x: 10,
    y: 64,
    width: 84,
    height: 10,
  },
  { type: "Text", var: "layerTxt", y: 38, width: 104, align: "center", fontSize: 20, color: "#ffffff", ...outlined },
  {
    type: "Image",
    var: "imgNewYishi",
    skin: "zhujiemian/txt_zjm_xinqiwen.png",
    x: 5,
    y: -10,
    width: 94,
    height: 28,
    visible: false,
  },
  {
    type: "Image",
    var: "tipNewEvent",
    skin: "left_top/img_zjm_qipao.png",
    sizeGrid: "20,30,20,40",
    x: 112,
    y: -46,
    width: 120,
    height: 56,
    visible: false,
    child: [{ type: "Text", text: "新事件", centerX: 0, y: 11, fontSize: 22, bold: true, color: "#8a1f12" }],
  },
]) {}
