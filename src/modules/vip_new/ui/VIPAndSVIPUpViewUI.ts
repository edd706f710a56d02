/*
 * Lays out the notice of a risen level: a mask over the whole screen, a fixed line of text, and a
 * box with badge and number. The box has no position here; with both anchors at 0.5, whoever
 * places it sets its middle.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class VIPAndSVIPUpViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", var: "maskImg", skin: "common/img_common_mask.png", width: 720, height: 1280, alpha: 0.8 },
  {
    type: "Text",
    var: "tipTxt",
    text: "恭喜您的特权等级提升",
    y: 500,
    width: 720,
    align: "center",
    fontSize: 34,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#14100c",
  },
  {
    type: "Box",
    var: "vipBox",
    width: 260,
    height: 96,
    anchorX: 0.5,
    anchorY: 0.5,
    child: [
      { type: "Image", var: "badgeImg", skin: "left_top/img_svip.png", width: 260, height: 96 },
      { type: "FontClip", var: "vipNum", x: 164, y: 24 },
    ],
  },
]) {}
