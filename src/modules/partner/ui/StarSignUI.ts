/*
 * Lays out a sub-sign of 104 by 104: a base that takes taps, with glow, star, level plate and red
 * dot over it.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * The glow is 26 larger than the base, and its offset of -13 keeps both centred. lvlBG and lvlTxt
 * share one rectangle, so they have to be moved together.
 */
export class StarSignUI extends layout(BaseView, { width: 104, height: 104 }, [
  {
    type: "Image",
    var: "btn",
    skin: "partner_fortune/img_xingwen_weidi.png",
    width: 104,
    height: 104,
    mouseEnabled: true,
  },
  {
    type: "Image",
    var: "bgLight",
    skin: "partner_fortune/img_xingwen_guang.png",
    x: -13,
    y: -13,
    width: 130,
    height: 130,
  },
  { type: "Image", var: "icon", skin: "partner_fortune/img_xingwen_xing.png", x: 20, y: 16, width: 64, height: 64 },
  { type: "Image", var: "lvlBG", skin: "partner_fortune/img_xingwen_dengji.png", x: 26, y: 78, width: 52, height: 28 },
  {
    type: "Text",
    var: "lvlTxt",
    x: 26,
    y: 78,
    width: 52,
    height: 28,
    align: "center",
    valign: "middle",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
  },
  { ...redDot, var: "dot", x: 78, y: -2 },
]) {}
