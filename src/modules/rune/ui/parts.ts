/*
 * Holds layout pieces as plain constants, which a screen puts among its own children. The var
 * names in them become the fields that the screen's code works with, so renaming one here breaks
 * the code that uses it.
 */
import { redDot } from "../../common/ui/panelParts";

/** What the screens of the runes share: the bar that leads from one to the other, and the look of a place. */

const way = { type: "Image", width: 92, height: 92, mouseEnabled: true } as const;
const word = { type: "Text", y: 70, width: 92, align: "center", fontSize: 20, bold: true, color: "#ffffff" } as const;
/**
 * Ignores the mouse, so a tap on the word reaches the image beneath it.
 */
const outline = { stroke: 3, strokeColor: "#0a1416", mouseEnabled: false } as const;

export const runeBar = {
  type: "Box",
  var: "btnFuncCon",
  width: 400,
  height: 100,
  child: [
    { ...way, var: "xqBtn", skin: "fuwen/btn_fuwen_xq.png", child: [{ ...word, ...outline, text: "镶嵌" }] },
    { ...way, var: "fjBtn", skin: "fuwen/btn_fuwen_fj.png", child: [{ ...word, ...outline, text: "分解" }] },
    { ...way, var: "zlBtn", skin: "fuwen/btn_fuwen_zl.png", child: [{ ...word, ...outline, text: "总览" }] },
  ],
} as const;

export const BAR_WINDOWS = [135, 141, 136];

/**
 * Parts lie in drawing order within 100 by 100. The lock and the plus share one spot, 28 + 44 / 2
 * = 50 being the middle, so code should show one of them at a time. The frame reaches 10 beyond
 * each edge.
 */
export const runePlace = [
  { type: "Image", skin: "fuwen/img_fuwen_kong.png", width: 100, height: 100 },
  { type: "Image", var: "iconImg", x: 10, y: 10, width: 80, height: 80 },
  { type: "Image", var: "lockImg", skin: "item/icon_common_suo.png", x: 28, y: 28, width: 44, height: 44 },
  { type: "Image", var: "addBtn", skin: "fuwen/btn_fuwen_jia.png", x: 28, y: 28, width: 44, height: 44 },
  {
    type: "Image",
    var: "frameImg",
    skin: "fuwen/img_fuwen_xuanzhong.png",
    x: -10,
    y: -10,
    width: 120,
    height: 120,
    visible: false,
  },
  { ...redDot, var: "dotImg", x: 76, y: -2 },
  {
    type: "Box",
    var: "lvBox",
    y: 84,
    width: 100,
    height: 26,
    child: [
      {
        type: "Text",
        var: "lvTxt",
        width: 100,
        align: "center",
        fontSize: 20,
        bold: true,
        color: "#ffffff",
        ...outline,
      },
    ],
  },
] as const;
