import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class ActionPreviewViewUI extends layout(BaseView, { width: 130, height: 128 }, [
  { type: "Image", skin: "common/btn_common_ydrk.png", x: 20, width: 90, height: 90 },
  { type: "Image", var: "iconImg", x: 29, y: 9, width: 72, height: 72 },
  {
    type: "Image",
    var: "bgImg",
    skin: "common/img_tongling_heidi1.png",
    sizeGrid: "10,60,10,60",
    centerX: 0,
    y: 92,
    width: 130,
    height: 32,
  },
  {
    type: "Text",
    var: "timeTxt",
    centerX: 0,
    y: 97,
    fontSize: 20,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: "Image", var: "RpImg", skin: "common/icon_common_hongdian.png", x: 88, y: 0, width: 28, height: 28 },
]) {}
