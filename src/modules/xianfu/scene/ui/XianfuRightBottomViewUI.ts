/*
 * Lays out a large character button, a handbook button to its left and a speech bubble that starts
 * hidden. Coordinates below zero place the last two beyond the view's left edge, so the declared
 * 182 by 232 covers little more than the character.
 */
import { layout } from "../../../../engine/layout/layout";
import { redDot } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";

const text = { type: "Text", bold: true, align: "center", stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * The character is anchored at its lower right corner, so it covers x 32 to 182 and keeps that
 * corner when scaled. The bubble reaches x 56 and overlaps it by 24, which is why the bubble takes
 * no mouse input.
 */
export class XianfuRightBottomViewUI extends layout(BaseView, { width: 182, height: 232, mouseThrough: true }, [
  {
    type: "Image",
    var: "girlBtn",
    skin: "bottom/image_xf_ngj.png",
    x: 182,
    y: 232,
    width: 150,
    height: 210,
    anchorX: 1,
    anchorY: 1,
    mouseEnabled: true,
  },
  {
    type: "Box",
    x: -64,
    y: 138,
    width: 92,
    height: 92,
    child: [
      { type: "Image", skin: "common/btn_common_ydrk.png", width: 92, height: 92 },
      {
        type: "Image",
        var: "handBookBtn",
        skin: "xianfu/icon_xf_yl.png",
        x: 10,
        y: 6,
        width: 72,
        height: 72,
        mouseEnabled: true,
      },
      { ...text, text: "异兽图鉴", langCode: 1121001, x: -10, y: 68, width: 112, fontSize: 20, color: "#ffffff" },
      { ...redDot, var: "handbookRPImg", x: 70, y: -2 },
    ],
  },
  {
    type: "Box",
    var: "wordBox",
    x: -176,
    y: 14,
    width: 232,
    height: 104,
    mouseEnabled: false,
    visible: false,
    child: [
      {
        type: "Image",
        skin: "bottom/dt_xf_dhk.png",
        sizeGrid: "20,20,30,60",
        x: 232,
        width: 232,
        height: 104,
        scaleX: -1,
      },
      { type: "HTMLDivElement", var: "wordTxt", x: 16, y: 14, width: 200, height: 70, mouseEnabled: false },
    ],
  },
]) {}
