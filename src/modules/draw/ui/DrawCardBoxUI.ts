/*
 * Lays out the dialog with the result of a draw: the cards in the middle and, below them, a block
 * with the luck text, the way back and another draw with its cost.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", valign: "middle", bold: true, stroke: 3, strokeColor: "#14100c" } as const;

/**
 * What lies in drawNext is placed relative to it and can be shown or hidden as one: the cost at y
 * 142 appears at 742. The cards' area holds two rows of five cards of 132 by 186, with 36 and 20
 * to spare.
 */
export class DrawCardBoxUI extends layout(BaseDialog, { width: 720, height: 860 }, [
  { type: "Image", var: "bgImg", skin: "draw/bg_xunfang_bg.png", width: 720, height: 860, mouseEnabled: true },
  { type: "Image", skin: "draw/txt_xunfang_jieguo.png", x: 160, y: 56, width: 400, height: 84 },
  { type: "Box", var: "cardsBox", x: 12, y: 180, width: 696, height: 392 },
  {
    type: "Box",
    var: "drawNext",
    y: 600,
    width: 720,
    height: 200,
    child: [
      { ...text, var: "luckNum", x: 160, width: 400, height: 34, align: "center", fontSize: 24, color: "#ffd592" },
      { ...jadeButton, var: "desBtn", label: "返回", x: 130, y: 60 },
      { ...goldButton, var: "againBtn", label: "再抽一次", x: 390, y: 60 },
      { type: "Image", var: "itemIcon", x: 420, y: 142, width: 36, height: 36 },
      { ...text, var: "itemNum", x: 462, y: 144, width: 160, height: 32, fontSize: 22 },
    ],
  },
]) {}
