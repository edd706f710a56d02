/*
 * Lays out a thin bar as wide as its place allows, with a fill, a light and a text over its whole
 * width.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The fill has no width here and the light no x. The light's anchor of 0.5 makes its x mean its
 * middle.
 */
export class ExpBarUI extends layout(BaseView, { height: 18, mouseEnabled: false }, [
  { type: "Image", skin: "zhujiemian/pro_zjm_jingyanbg.png", sizeGrid: "0,9,0,9", left: 0, right: 0, height: 18 },
  {
    type: "Image",
    var: "barImg",
    skin: "zhujiemian/pro_zjm_jingyan.png",
    sizeGrid: "0,7,0,7",
    x: 3,
    y: 3,
    height: 12,
  },
  {
    type: "Image",
    var: "lightImg",
    skin: "zhujiemian/pro_zjm_jingyan$bar.png",
    y: 1,
    width: 16,
    height: 16,
    anchorX: 0.5,
  },
  {
    type: "Text",
    var: "expTxt",
    y: -3,
    left: 0,
    right: 0,
    align: "center",
    fontSize: 16,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
]) {}
