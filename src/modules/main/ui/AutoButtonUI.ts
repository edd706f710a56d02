/*
 * Lays out a wide button with an icon at the left and a label beside it.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The icon ends at 6 + 46 = 52 and the label begins at 56, ending 4 before the edge.
 */
export class AutoButtonUI extends layout(BaseView, { width: 174, height: 56 }, [
  { type: "Image", var: "groundImg", skin: "zhujiemian/btn_zjm_kaiguan0.png", width: 174, height: 56 },
  { type: "Image", var: "qlmjIcon", skin: "zhujiemian/icon_zjm_tianguan.png", x: 6, y: 4, width: 46, height: 46 },
  {
    type: "Text",
    var: "labelTxt",
    x: 56,
    width: 114,
    height: 54,
    valign: "middle",
    fontSize: 24,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
]) {}
