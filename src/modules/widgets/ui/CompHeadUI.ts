/*
 * Draws a head picture with its quality frame and a VIP badge. The picture is inset by 7 on each
 * side (7 + 98 + 7 = 112), and the badge, scaled to 0.7, hangs below the frame.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompHeadUI extends layout(BaseView, { width: 112, height: 112 }, [
  { type: "Image", var: "headImg", x: 7, y: 7, width: 98, height: 98 },
  { type: "Image", var: "headBg", skin: "common/icon_common_headquality.png", width: 112, height: 112 },
  {
    type: "Box",
    var: "vipBox",
    x: 11,
    y: 88,
    width: 130,
    height: 48,
    scaleX: 0.7,
    scaleY: 0.7,
    mouseEnabled: true,
    child: [
      { type: "Image", var: "vipBtn", skin: "top/btn_zjm_vip.png", width: 130, height: 48 },
      { type: "FontClip", var: "vipNum", y: 13, scaleX: 0.62, scaleY: 0.62 },
    ],
  },
]) {}
