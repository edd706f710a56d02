/*
 * Lays out the banner that floats over a fight: a large countdown, a notice about skipping floors
 * and the floor number. It only places the parts; texts such as 02:59 are starting values, and the
 * code that extends the class fills them in.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const label = { type: "Text", fontSize: 28, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * The skip notice and maxTipTxt occupy the same strip below the countdown and both start hidden,
 * so show one at a time. The notice is an HBox, which keeps its four texts side by side as the
 * numbers change width. levelClip is anchored at its middle on x 360 and grows to both sides,
 * while the two images beside it have no x here and need placing once the number is known.
 */
export class FloorBannerUI extends layout(BaseView, { width: 720, height: 200, mouseThrough: true }, [
  {
    type: "Text",
    var: "countDown",
    text: "02:59",
    y: 70,
    width: 720,
    align: "center",
    fontSize: 60,
    bold: true,
    color: "#ffffff",
    stroke: 5,
    strokeColor: "#0a1416",
  },
  {
    type: "Box",
    var: "tipBox",
    y: 146,
    width: 720,
    height: 46,
    visible: false,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", sizeGrid: "10,40,10,40", x: 110, width: 500, height: 46 },
      {
        type: "HBox",
        var: "layout",
        centerX: 0,
        y: 6,
        height: 34,
        space: 2,
        child: [
          { ...label, var: "noticeTimeShow", color: "#2be45c" },
          { ...label, var: "noticeShow", text: "秒内击败boss可直接跳至", color: "#ffffff" },
          { ...label, var: "noticeLevelShow", color: "#ffd592" },
          { ...label, var: "guanTxt", text: "层", color: "#ffffff" },
        ],
      },
    ],
  },
  {
    type: "Box",
    var: "waveBox",
    width: 720,
    height: 66,
    child: [
      { type: "Image", var: "levelImg1", skin: "common/zi_shengli_di.png", y: 10, width: 40, height: 44 },
      {
        type: "FontClip",
        var: "levelClip",
        skin: "common/zi_shengli_shuzi.png",
        sheet: "0123456789",
        x: 360,
        y: 32,
        anchorX: 0.5,
        anchorY: 0.5,
        spaceX: -4,
      },
      { type: "Image", var: "levelImg2", skin: "common/zi_shengli_ceng.png", y: 10, width: 40, height: 44 },
    ],
  },
  {
    ...label,
    var: "maxTipTxt",
    text: "击杀BOSS即可通关",
    y: 152,
    width: 720,
    align: "center",
    color: "#ffd592",
    visible: false,
  },
]) {}
