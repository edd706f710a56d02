/*
 * Lays out one pit, 84 by 84, as layers drawn in order: frame, icon, plus sign, arrow, dot and a
 * caption below. Arrow and captions start hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Wider than the pit but centred on it: -18 + 60 = 42, half of 84. `nameTxt` and `hintTxt` share
 * this box, so show one at a time.
 */
const text = {
  type: "Text",
  x: -18,
  width: 120,
  align: "center",
  fontSize: 18,
  bold: true,
  stroke: 3,
  strokeColor: "#14100c",
  visible: false,
} as const;

export class StonePitUI extends layout(BaseView, { width: 84, height: 84 }, [
  { type: "Image", var: "bgImg", skin: "stone/frame_dz_baoshi0.png", width: 84, height: 84 },
  { type: "Image", var: "iconImg", x: 12, y: 12, width: 60, height: 60 },
  { type: "Image", var: "addImg", skin: "common/icon_zb_jiahao.png", x: 24, y: 24, width: 36, height: 36 },
  {
    type: "Image",
    var: "arrImg",
    skin: "common/icon_zongzi_jiantougreen.png",
    x: 56,
    y: 50,
    width: 28,
    height: 28,
    visible: false,
  },
  { ...redDot, var: "redImg", x: 62, y: -6 },
  { ...text, var: "nameTxt", y: 84 },
  { ...text, var: "hintTxt", text: "可镶嵌", y: 84, color: "#2be45c" },
]) {}
