/*
 * Lays out an icon on a round-sized ground, with a number across its foot and a tip above it. The
 * tip starts 12 above the view's own top and ends at 74, so it clears the ground, which begins at
 * 76.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompZhishenUI extends layout(BaseView, { width: 184, height: 176, mouseEnabled: true }, [
  { type: "Image", var: "imgBg", skin: "ride/img_zhishen_di.png", x: 42, y: 76, width: 100, height: 100 },
  { type: "Image", var: "imgIcon", x: 52, y: 82, width: 80, height: 80 },
  {
    type: "Box",
    var: "goTip",
    y: -12,
    width: 184,
    height: 86,
    child: [
      // Dark, for white words.
      { type: "Image", skin: "common/img_common_tongyonghd.png", width: 184, height: 86, sizeGrid: "24,24,24,24" },
      { type: "HTMLDivElement", var: "txtTip", x: 10, y: 8, width: 164, height: 72, mouseEnabled: false },
    ],
  },
  {
    type: "Text",
    var: "txtNum",
    x: 42,
    y: 152,
    width: 100,
    align: "center",
    fontSize: 22,
    bold: true,
    stroke: 3,
    strokeColor: "#14100c",
  },
]) {}
