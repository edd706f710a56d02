/*
 * Lays out three states in one space: a cost with its button, an awakening with its own, and a
 * mark for the last star. `SkinCost` switches between them by visibility, which is why they may
 * overlap. `maskSp` sits at the centre of the 148-wide ground, at 10 + 74 = 84 across and 74 down,
 * and the pie is drawn around that point. The round image above it has a radius of 58 against the
 * pie's 70, so a rim 12 wide stays in view.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Both buttons share this place and look, so the button does not jump when the cost gives way to
 * awakening.
 */
const starButton = {
  type: "Button",
  skin: "ride/btn_shengxing.png",
  x: 458,
  width: 178,
  height: 150,
  labelSize: 34,
  labelBold: true,
  labelColors: "#fff3d6",
  labelStroke: 4,
  labelStrokeColor: "#5a1a10",
} as const;

/** What the next star of a skin costs: how much of it is held shows as a ring that fills. */
export class SkinCostUI extends layout(BaseView, { width: 640, height: 176 }, [
  {
    type: "Box",
    var: "conCost",
    width: 460,
    height: 176,
    child: [
      { type: "Image", skin: "ride/img_cailiao_di.png", x: 10, width: 148, height: 148 },
      { type: "Box", var: "maskSp", x: 84, y: 74 },
      { type: "Image", skin: "ride/img_cailiao_yuan.png", x: 26, y: 16, width: 116, height: 116 },
      { type: "Image", var: "iconMatUp", x: 36, y: 26, width: 96, height: 96, mouseEnabled: true },
      {
        type: "Text",
        var: "txtMatUpNum",
        x: 10,
        y: 122,
        width: 148,
        align: "center",
        fontSize: 24,
        bold: true,
        color: "#ffffff",
        stroke: 3,
        strokeColor: "#14100c",
      },
      {
        type: "Text",
        var: "txtName",
        x: 180,
        y: 28,
        width: 280,
        fontSize: 26,
        bold: true,
        color: "#ffd592",
      },
      { type: "HTMLDivElement", var: "txtTip", x: 180, y: 70, width: 270, height: 70, mouseEnabled: false },
    ],
  },
  { ...starButton, var: "btnLvUp", label: "升星" },
  {
    type: "Box",
    var: "conAwake",
    width: 640,
    height: 176,
    visible: false,
    child: [
      { type: "Image", skin: "ride/img_cailiao_di.png", x: 10, width: 148, height: 148 },
      { type: "Image", skin: "ride/img_juexing_linghuo.png", x: 26, y: 16, width: 116, height: 116 },
      { type: "Text", text: "灵魄觉醒", x: 180, y: 28, width: 280, fontSize: 26, bold: true, color: "#c46bff" },
      { type: "HTMLDivElement", var: "txtAwake", x: 180, y: 70, width: 270, height: 70, mouseEnabled: false },
      { ...starButton, var: "goJuexing", label: "觉醒" },
    ],
  },
  {
    type: "Image",
    var: "goMaxLv",
    skin: "common/img_common_yimanji.png",
    x: 230,
    y: 36,
    width: 180,
    height: 104,
    visible: false,
  },
]) {}
