import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/** What a star costs, and the buttons that pay for it. */
export class RankCostUI extends layout(BaseView, { width: 640, height: 186 }, [
  {
    type: "Box",
    var: "iconCostBg",
    x: 170,
    width: 300,
    height: 56,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", width: 300, height: 56 },
      { type: "Image", var: "btnCost", x: 42, y: -4, width: 60, height: 60 },
      {
        type: "Text",
        var: "txtCost",
        x: 106,
        width: 180,
        height: 56,
        valign: "middle",
        fontSize: 26,
        bold: true,
        color: "#ffffff",
      },
    ],
  },
  {
    type: "CheckBox",
    var: "ziDongBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 492,
    y: 10,
    width: 36,
    height: 36,
    label: "自动购买",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  {
    ...goldButton,
    var: "btnUp",
    x: 220,
    y: 78,
    label: "升星",
    child: [{ ...redDot, var: "redDotUp", x: 180, y: -6 }],
  },
  {
    ...jadeButton,
    var: "onekeyBtn",
    x: 370,
    y: 78,
    label: "一键进阶",
    child: [{ ...redDot, var: "redDotOneKey", x: 180, y: -6 }],
  },
]) {}
