/*
 * Lays out a button with its label under the icon; frame, corner mark and red dot start hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The icon is centred, 16 + 36 = 52 being half of 104, and ends at y 76, where the label begins; a
 * taller icon would run into it.
 */
export class BarButtonUI extends layout(BaseView, { width: 104, height: 116 }, [
  {
    type: "Image",
    var: "lightImg",
    skin: "bottom_tab/frame_common_dhlxuanzhong.png",
    sizeGrid: "30,30,30,30",
    width: 104,
    height: 112,
    visible: false,
  },
  { type: "Image", var: "icon", x: 16, y: 4, width: 72, height: 72 },
  {
    type: "Text",
    var: "label",
    y: 76,
    width: 104,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: "Image", var: "sprintImg", skin: "common/quality_chongbang.png", width: 44, height: 44, visible: false },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 78, y: 2, visible: false },
]) {}
