/*
 * Lays out a cell of 204 by 80 with an icon on the left and a name on the right. The count and the
 * bar both begin at x 80 and nearly the same y, so they share one place under the name. The frame
 * that marks a choice starts hidden and lies above the background but below the icon and the
 * texts.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * The labels take no mouse input themselves; the cell is the part that is enabled for it.
 */
const text = {
  type: "Text",
  stroke: 3,
  strokeColor: "#14100c",
  fontSize: 20,
  bold: true,
  mouseEnabled: false,
} as const;

/** A kind of stone, or a bag with how full it is. */
export class KindCellUI extends layout(BaseView, { width: 204, height: 80, mouseEnabled: true }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "30,30,30,30", width: 204, height: 80 },
  {
    type: "Image",
    var: "chosenImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    width: 204,
    height: 80,
    visible: false,
  },
  { type: "Image", var: "icon", x: 8, y: 6, width: 68, height: 68 },
  { ...text, var: "nameTxt", x: 80, y: 14, width: 118, color: "#ffe9b8" },
  { ...text, var: "labCount", x: 80, y: 42, width: 118, color: "#ffffff" },
  {
    type: "Image",
    var: "barBg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "6,6,6,6",
    x: 80,
    y: 44,
    width: 114,
    height: 14,
  },
  {
    type: "Image",
    var: "imgProgress",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "6,6,6,6",
    x: 80,
    y: 44,
    width: 114,
    height: 14,
  },
  { ...redDot, var: "dot", x: 184, y: -8 },
]) {}
