import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/** The tab of a kind of pills. */
export class XianDanIconUI extends layout(BaseView, { width: 130, height: 130, mouseEnabled: true }, [
  { type: "Image", skin: "medicine/img_danyao_di.png", width: 130, height: 130 },
  { type: "Image", var: "iconImg", x: 15, y: 11, width: 100, height: 100 },
  {
    type: "Image",
    var: "selectImg",
    skin: "medicine/img_danyao_xuanzhong.png",
    width: 130,
    height: 130,
    visible: false,
  },
  { ...redDot, var: "dotImg", x: 104, y: 0 },
]) {}
