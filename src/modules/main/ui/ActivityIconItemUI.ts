/*
 * Lays out an entry's icon with its name and time, a red dot and two bubbles; the dot and both
 * bubbles start hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const small = { fontSize: 17, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * Icon, name and time share the middle of the item at x 42: 8 + 34, -10 + 52 and -3 + 45. The tip
 * is scaled by 0.6, so its 200 by 66 take up 120 by about 40. Both bubbles reach past the right
 * edge at 84, so a neighbour there can overlap them.
 */
export class ActivityIconItemUI extends layout(BaseView, { width: 84, height: 78 }, [
  { type: "Image", var: "icon", x: 8, width: 68, height: 68 },
  { type: "Text", var: "nameTxt", x: -10, y: 48, width: 104, align: "center", color: "#ffffff", ...small },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 58, y: -4, visible: false },
  {
    type: "Image",
    var: "tipImg",
    skin: "left_top/img_zjm_qipao.png",
    sizeGrid: "20,30,20,40",
    visible: false,
    x: 68,
    y: -12,
    width: 200,
    height: 66,
    scaleX: 0.6,
    scaleY: 0.6,
    child: [
      {
        type: "Text",
        var: "txtTip",
        text: "带我回家",
        langCode: 147001,
        centerX: 0,
        y: 14,
        fontSize: 30,
        bold: true,
        color: "#8a1f12",
      },
    ],
  },
  {
    type: "Image",
    var: "flowImg",
    skin: "left_top/img_xianhua_jianglidi.png",
    sizeGrid: "16,16,16,16",
    visible: false,
    x: 78,
    y: -4,
    width: 164,
    height: 73,
    child: [{ type: "HTMLDivElement", var: "flowTex", x: 10, y: 10, width: 144, height: 53, mouseEnabled: false }],
  },
  {
    type: "Text",
    var: "txtTime",
    x: -3,
    y: 65,
    width: 90,
    align: "center",
    fontSize: 18,
    bold: true,
    color: "#00ff00",
    stroke: 2,
    strokeColor: "#000000",
    wordWrap: true,
  },
]) {}
