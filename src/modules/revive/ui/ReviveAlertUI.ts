/*
 * Lays out a 720 by 448 dialog: a stretched background, a tip line that stands above the frame at
 * y -58, and a fold button in the upper right corner. The four containers inside vBox are declared
 * without children, so their content has to be added at run time.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

export class ReviveAlertUI extends layout(BaseDialog, { width: 720, height: 448 }, [
  { type: "Image", var: "bgImg", skin: "zujian/floor_djs.png", sizeGrid: "20,20,20,20", width: 720, height: 448 },
  {
    type: "VBox",
    var: "vBox",
    width: 720,
    space: 6,
    child: [
      { type: "VBox", var: "topBox", width: 720 },
      { type: "HBox", var: "hBox1", space: 20 },
      { type: "HBox", var: "hBox2", space: 20 },
      { type: "Box", var: "bottomBox", width: 720 },
    ],
  },
  {
    type: "Text",
    var: "tipTex",
    text: "不以成败论英雄",
    langCode: 861001,
    y: -58,
    width: 720,
    height: 48,
    align: "center",
    fontSize: 38,
    bold: true,
    color: "#ffe2a8",
    stroke: 4,
    strokeColor: "#4a1d10",
  },
  {
    type: "Button",
    var: "foldBtn",
    skin: "jingjifuben/btn_fuben_shouqi.png",
    stateNum: 1,
    x: 640,
    y: 14,
    width: 64,
    height: 64,
  },
]) {}
