/*
 * Lays out the stage for an appearance, with the model's name at the left, its worth below and a
 * speech bubble at the top right. The model hangs in a box without size, whose point at 300, 560
 * is the middle of the width and near the bottom. Measures are for the full 600 by 672, and
 * ActivationTipUI scales the whole part down.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { TipModel } from "../../item/tipModels";
import { CompShenJia } from "../../widgets/CompShenJia";

/**
 * The name wraps in a width of 50 at font size 40, so a Chinese name runs downwards, one character
 * to a line.
 */
export class TipCompModelShowUI extends layout(ItemRender<TipModel>, { width: 600, height: 672, mouseEnabled: false }, [
  { type: "Image", var: "bg", skin: "tips/bj_tips_beijing.png", width: 600, height: 672 },
  { type: "Box", var: "modelShowBox", x: 300, y: 560, mouseEnabled: false },
  {
    type: "Image",
    var: "imgLvBgModel",
    skin: "common/img_common_mingzidi.png",
    sizeGrid: "30,20,30,20",
    x: 30,
    y: 40,
    width: 74,
    height: 330,
    child: [
      { type: "Image", var: "imgLvModel", x: -8, y: -14, width: 90, height: 46 },
      {
        type: "Text",
        var: "txtModelName",
        x: 12,
        y: 44,
        width: 50,
        align: "center",
        wordWrap: true,
        fontSize: 40,
        bold: true,
        italic: true,
        color: "#ffffff",
        stroke: 3,
        strokeColor: "#0a1416",
      },
    ],
  },
  { type: CompShenJia, var: "compSHenjia", x: 175, y: 600 },
  {
    type: "Image",
    var: "goTip",
    skin: "common/talk_common_liaotian.png",
    sizeGrid: "20,40,30,40",
    x: 330,
    y: 40,
    width: 246,
    height: 84,
    child: [{ type: "HTMLDivElement", var: "txtTip", x: 12, y: 14, width: 222, height: 50, mouseEnabled: false }],
  },
]) {}
