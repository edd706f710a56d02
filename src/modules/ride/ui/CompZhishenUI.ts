import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompZhishenUI extends layout(BaseView, { width: 184, height: 176, mouseEnabled: true }, [
  { type: "Image", var: "imgBg", skin: "ride/img_zhishen_di.png", x: 42, y: 76, width: 100, height: 100 },
  { type: "Image", var: "imgIcon", x: 52, y: 82, width: 80, height: 80 },
  {
    type: "Box",
    var: "goTip",
    width: 184,
    height: 74,
    child: [
      { type: "Image", skin: "ride/img_zhishen_qipao.png", width: 184, height: 74 },
      { type: "HTMLDivElement", var: "txtTip", x: 10, y: 6, width: 164, height: 60, mouseEnabled: false },
    ],
  },
  {
    type: "Text",
    var: "txtNum",
    x: 42,
    y: 152,
    width: 100,
    align: "center",
    fontSize: 22,
    bold: true,
    stroke: 3,
    strokeColor: "#14100c",
  },
]) {}
