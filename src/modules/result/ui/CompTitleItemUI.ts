/*
 * Draws a heading, a text over an ornamental line. The line is anchored at half its width, so it
 * stays centred on 360 when its width changes.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompTitleItemUI extends layout(BaseView, { width: 720, height: 52 }, [
  {
    type: "Image",
    var: "lineImg",
    skin: "common/img_common_zhuangshi.png",
    sizeGrid: "0,299,0,299",
    x: 360,
    y: 14,
    width: 600,
    height: 24,
    anchorX: 0.5,
  },
  {
    type: "Text",
    var: "lineTxt",
    width: 720,
    height: 52,
    align: "center",
    valign: "middle",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
]) {}
