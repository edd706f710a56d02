import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** The ground stands out on both sides: the width of the widget is that of its number. */
export class CompPowerUI extends layout(BaseView, { width: 80, height: 56 }, [
  {
    type: "Image",
    var: "bg",
    skin: "common/img_common_heidi.png",
    x: -80,
    width: 240,
    height: 56,
    child: [
      {
        type: "Button",
        var: "btnAtt",
        skin: "common/btn_common_detail.png",
        stateNum: 1,
        x: 160,
        y: 4,
        width: 48,
        height: 48,
      },
    ],
  },
  { type: "Image", var: "imgScore", skin: "common/txt_common_zl.png", x: -74, y: 4, width: 82, height: 48 },
  {
    type: "FontClip",
    var: "num",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 15,
    y: 6,
  },
]) {}
