/*
 * Lays out the wishing page: title, large picture, a fixed note that vouchers can't be used, the
 * wishes left and the button. leftTxt and the button's label are empty here, and
 * VIRUZTreeGiftBuyPanel fills them. The button is centred: 235 + 250 + 235 = 720.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, wholeScreen } from "../../ride/ui/pageParts";

export class VIRUZTreeGiftBuyViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Text", var: "titleTxt", text: "摇钱树", bold: true },
  { type: "Image", var: "titleImg", skin: "viruz/img_yaoqianshu.png", x: 60, y: 150, width: 600, height: 640 },
  { ...actionFrame, y: 820, height: 280 },
  { type: "Text", text: "不可使用金券参与", y: 856, width: 720, align: "center", fontSize: 24, color: "#ffd592" },
  { type: "HTMLDivElement", var: "leftTxt", x: 40, y: 910, width: 640, height: 40, mouseEnabled: false },
  { ...goldButton, var: "buyBtn", x: 235, y: 984, width: 250 },
]) {}
