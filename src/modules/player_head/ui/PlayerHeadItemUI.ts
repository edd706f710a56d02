/*
 * Lays out a cell of 122 by 148 for one piece: its picture, a line of text for its state, a frame
 * that marks the chosen piece and a red dot. The cell itself takes the mouse. The frame starts
 * hidden, so the code that fills the cell has to show it.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { Piece } from "../pieces";

const word = { type: "Text", width: 122, align: "center", fontSize: 20, mouseEnabled: false } as const;

export class PlayerHeadItemUI extends layout(ItemRender<Piece>, { width: 122, height: 148, mouseEnabled: true }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 122, height: 148 },
  { type: "Image", var: "pieceImg", x: 13, y: 12, width: 96, height: 96 },
  { ...word, var: "stateTxt", y: 116 },
  {
    type: "Image",
    var: "chosenImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    width: 122,
    height: 148,
    visible: false,
  },
  { ...redDot, var: "dotImg", x: 96, y: -4 },
]) {}
