/*
 * Lays out one boss in the dialog for automatic fights, with the portrait on the left, three lines
 * of text beside it and the tick for following on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * Spread first into each text, so fields written after it win: nameTxt becomes 26 high and gold,
 * while stateTxt adds only its place and width.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#ffffff" } as const;

/** The number is the boss's. */
export class AiBossRowUI extends layout(ItemRender<number>, { width: 559, height: 145 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 559,
    height: 145,
  },
  { type: "Image", skin: "zongzi/frame_zongzi_touxiang.png", x: 16, y: 16, width: 112, height: 112 },
  { type: "Image", var: "head", x: 22, y: 22, width: 100, height: 100 },
  { ...text, var: "nameTxt", x: 150, y: 26, width: 220, fontSize: 26, bold: true, color: "#ffd592" },
  { ...text, var: "levelTxt", x: 150, y: 62, width: 220, color: "#b8bfc9" },
  { ...text, var: "stateTxt", x: 150, y: 94, width: 220 },
  {
    type: "CheckBox",
    var: "autoBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    toggle: false,
    x: 410,
    y: 52,
    width: 42,
    height: 42,
    label: "关注",
    labelSize: 26,
    labelColors: "#ffffff",
  },
]) {}
