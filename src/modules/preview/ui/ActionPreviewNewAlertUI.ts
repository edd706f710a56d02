import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

export class ActionPreviewNewAlertUI extends layout(BaseDialog, { width: 720, height: 380 }, [
  {
    type: "Image",
    var: "actionBg",
    skin: "common/img_common_huode01.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 380,
  },
  { type: "Text", var: "headTxt", text: "新功能开启", font: "font_title", fontSize: 46, centerX: 0, y: 111 },
  { type: "Image", var: "actionImg", x: 310, y: 200, width: 100, height: 100 },
  { type: "Image", var: "actionNameImg", centerX: 0, y: 308 },
  {
    type: "Text",
    var: "actionNameTxt",
    centerX: 0,
    y: 304,
    fontSize: 28,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#1c0d08",
  },
]) {}
