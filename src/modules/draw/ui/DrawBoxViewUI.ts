/*
 * Lays out the page of the boxes: one large box on top, a progress bar under it, an area for the
 * smaller boxes and a button that opens them together. The cell of a smaller box is a class of its
 * own, because the page holds only an empty container for the cells. Texts and pictures that
 * change are reached by their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { pageTitle } from "../../ride/ui/pageParts";

/**
 * Spread first in each text, so that what follows can override it, as fontSize 22 does for the
 * name in a cell.
 */
const text = {
  type: "Text",
  align: "center",
  fontSize: 24,
  bold: true,
  color: "#ffe9b8",
  stroke: 3,
  strokeColor: "#14100c",
} as const;

/** One of the smaller boxes. */
export class DrawBoxCellUI extends layout(ItemRender<number>, { width: 206, height: 220 }, [
  { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 206, height: 212 },
  { type: "Image", var: "boxImg", skin: "draw/img_xunfang_baoxiang.png", x: 33, y: 12, width: 140, height: 140 },
  { ...text, var: "nameTxt", y: 164, width: 206, fontSize: 22 },
  { ...redDot, var: "redImg", x: 184, y: -6 },
]) {}

/**
 * The bar lies 4 inside its track on each side: 108 against 104, and 504 wide against 512. The
 * area of the boxes is 642 wide, enough for three cells of 206 with 24 left for gaps, and is
 * centred on the page by its 39 on both sides.
 */
export class DrawBoxViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "draw/bg_xunfang_mibao.png" },
  { ...pageTitle, text: "秘宝" },
  {
    type: "Box",
    var: "firstBox",
    x: 210,
    y: 140,
    width: 300,
    height: 340,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "draw/img_xunfang_baoxiang.png", x: 10, width: 280, height: 280 },
      { ...redDot, var: "redImg", x: 262, y: 20 },
      { ...text, var: "firstTxt", y: 276, width: 300, fontSize: 28 },
    ],
  },
  { type: "Image", skin: "treasure/pro_xingyun_bg.png", x: 104, y: 500, width: 512, height: 30 },
  { type: "Image", var: "gressImg", skin: "treasure/pro_xingyun.png", x: 108, y: 504, width: 504, height: 22 },
  { ...text, var: "gressTex", x: 104, y: 502, width: 512, fontSize: 20, color: "#ffffff" },
  { ...text, text: "进度满时，此箱必开出最珍贵的奖励", x: 60, y: 540, width: 600, fontSize: 20, bold: false },
  { type: "Box", var: "boxes", x: 39, y: 590, width: 642, height: 460 },
  {
    ...goldButton,
    var: "oneOpen",
    label: "一键开启",
    x: 260,
    y: 1056,
    child: [{ ...redDot, var: "rpImg", x: 180, y: -8 }],
  },
]) {}
