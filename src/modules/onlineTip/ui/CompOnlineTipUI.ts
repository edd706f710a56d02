/*
 * Lays out the card for somebody who has come online; CompOnlineTip fills the parts that have a
 * var.
 */
import { layout } from "../../../engine/layout/layout";
import { CompHead } from "../../widgets/CompHead";
import { FloatingTip } from "../FloatingTip";

/**
 * The sheet names the characters in the number picture, so powerNum can show only these. The skin
 * of imgType is a starting value: a notice of type 2 changes it to the picture ending in 2. No
 * vertical position is given, as rise sets top.
 */
export class CompOnlineTipUI extends layout(FloatingTip, { width: 508, height: 114, centerX: 0 }, [
  { type: "Image", skin: "left_top/img_zjm_shangxiantishi.png", width: 508, height: 114 },
  { type: CompHead, var: "compHead", x: 22, y: 10, scaleX: 0.75, scaleY: 0.75 },
  {
    type: "Label",
    var: "txtName",
    x: 126,
    y: 20,
    width: 252,
    height: 32,
    valign: "middle",
    fontSize: 24,
    bold: true,
    color: "#fff3d6",
  },
  { type: "Image", skin: "common/txt_common_zl.png", x: 122, y: 58, width: 62, height: 36 },
  {
    type: "FontClip",
    var: "powerNum",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 188,
    y: 58,
    scaleX: 0.8,
    scaleY: 0.8,
  },
  {
    type: "Image",
    var: "imgType",
    skin: "left_top/img_zjm_shangxianwenzi1.png",
    x: 368,
    y: 34,
    width: 120,
    height: 46,
  },
]) {}
