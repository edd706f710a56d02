/*
 * Lays out a progress bar: a ground image, a fill without a width of its own, and centred text.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The ground is made 8 wider than this and starts at -4, so it stands out by 4 on both sides.
 */
export const BAR_WIDTH = 602;

export class BlessingBarUI extends layout(BaseView, { width: BAR_WIDTH, height: 30, mouseEnabled: false }, [
  {
    type: "Image",
    skin: "ride/pro_zhufu_di.png",
    sizeGrid: "8,14,8,14",
    x: -4,
    y: -4,
    width: BAR_WIDTH + 8,
    height: 38,
  },
  { type: "Image", var: "progressBar", skin: "ride/pro_zhufu.png", sizeGrid: "8,12,8,12", height: 30 },
  {
    type: "Text",
    var: "progressTxt",
    width: BAR_WIDTH,
    height: 30,
    align: "center",
    valign: "middle",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#102420",
  },
]) {}
