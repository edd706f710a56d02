/*
 * Lays out a list cell for a number, with an icon, a name, a red dot and a bubble to the left; dot
 * and bubble start hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * The bubble's picture is mirrored by its negative scaleX, so it runs leftwards from x 132 to 132
 * - 220 * 0.6 = 0. With jiazuTip at -130 it therefore spans -130 to 2 in the cell. The text stands
 * beside the picture in a panel of its own, as a child of the picture would be mirrored too.
 */
export class EnterItemUI extends layout(ItemRender<number>, { width: 90, height: 90, mouseEnabled: true }, [
  { type: "Image", var: "iconImg", x: 5, width: 80, height: 80 },
  {
    type: "Text",
    var: "nameTxt",
    x: -10,
    y: 56,
    width: 110,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
    mouseEnabled: false,
  },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 64, y: 5, visible: false },
  {
    type: "Image",
    var: "jiazuTip",
    x: -130,
    y: 22,
    visible: false,
    mouseEnabled: false,
    child: [
      {
        type: "Image",
        skin: "left_top/img_zjm_qipao.png",
        sizeGrid: "20,30,20,40",
        x: 132,
        width: 220,
        height: 66,
        scaleX: -0.6,
        scaleY: 0.6,
      },
      {
        type: "Panel",
        x: 8,
        y: 2,
        width: 111,
        height: 35,
        mouseEnabled: false,
        child: [
          {
            type: "Text",
            var: "textTipInfo",
            text: "家族联赛竞猜",
            langCode: 378001,
            y: 7,
            width: 108,
            fontSize: 18,
            color: "#8a1f12",
          },
        ],
      },
    ],
  },
]) {}
