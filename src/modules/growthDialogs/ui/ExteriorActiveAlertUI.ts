/*
 * Lays out the full-screen showcase: a turning light, a box for the model, a scroll for things
 * without one, and a name plate at the left. The model's box and the scroll are alternatives, and
 * the alert shows one of them. The close button and the hint start hidden, until the alert allows
 * closing.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompShenJia } from "../../widgets/CompShenJia";
import { TurningLight } from "../../widgets/TurningLight";

/**
 * The name is 68 wide at a font size of 40, so two Chinese characters don't fit side by side and
 * the wrapping makes the name run downwards. The scroll's icon stands between two pictures of 320
 * by 400, so the order of the children decides what covers it. The scroll's middle is at 200 + 160
 * = 360, in line with the light.
 */
export class ExteriorActiveAlertUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { type: TurningLight, x: 360, y: 620 },
  { type: "Box", var: "modelBox" },
  {
    type: "Box",
    var: "imgShenqiBg",
    x: 200,
    y: 430,
    visible: false,
    child: [
      { type: "Image", skin: "lanyuan/img_vq_juance1.png", width: 320, height: 400 },
      { type: "Image", var: "imgShenqiIcon", x: 60, y: 100, width: 200, height: 200 },
      { type: "Image", var: "imgShenqiBorer", skin: "lanyuan/img_vq_juance3.png", width: 320, height: 400 },
    ],
  },
  { type: "Image", var: "titleImage", skin: "immortal/tittle_hd_huode.png", x: 60, y: 130, width: 600, height: 190 },
  {
    type: "Image",
    var: "imgQualityBG",
    skin: "immortal/img_hb_r.png",
    sizeGrid: "24,24,24,24",
    x: 44,
    y: 360,
    width: 92,
    height: 340,
    child: [
      { type: "Image", var: "imgQualityIcon", x: -14, y: -22, width: 120, height: 60 },
      {
        type: "Text",
        var: "nameTXt",
        langCode: 387003,
        x: 12,
        y: 52,
        width: 68,
        align: "center",
        wordWrap: true,
        fontSize: 40,
        bold: true,
        italic: true,
        color: "#ffffff",
        stroke: 4,
        strokeColor: "#0a1416",
      },
      {
        type: "Image",
        var: "imgTypeIcon",
        skin: "immortal/icon_partner_fuzhu.png",
        x: 18,
        y: 270,
        width: 56,
        height: 56,
      },
    ],
  },
  { type: CompShenJia, var: "compSHenjia", x: 235, y: 950 },
  { ...goldButton, var: "closeBtn", langCode: 387002, x: 260, y: 1050, label: "确定", visible: false },
  {
    type: "Text",
    var: "tipTxt",
    text: "点击空白处退出",
    langCode: 387001,
    y: 1146,
    width: 720,
    align: "center",
    fontSize: 28,
    color: "#d6d5eb",
    visible: false,
  },
]) {}
