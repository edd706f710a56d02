import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

/** A head that stays, a middle that scrolls and buttons below. */
export class ItemTipUI extends layout(BaseDialog, { width: 612, height: 862 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/img_common_tips02.png",
    sizeGrid: "90,50,50,50",
    left: -5,
    right: -5,
    top: -5,
    bottom: -5,
    mouseEnabled: true,
  },
  { type: "Box", var: "goTop", x: 2, y: 2 },
  {
    type: "Panel",
    var: "goMiddle",
    x: 6,
    width: 600,
    vScrollBarSkin: "",
    child: [{ type: "VBox", var: "conMiddle" }],
  },
  {
    type: "VBox",
    var: "goBottom",
    x: 11,
    child: [{ type: "Image", var: "lineImg", skin: "common/img_tips_fengexian.png", width: 590, height: 4 }],
  },
  {
    type: "Text",
    var: "hintTxt",
    text: "点击空白区域关闭",
    langCode: 921001,
    width: 612,
    align: "center",
    fontSize: 22,
    color: "#b8bfc9",
  },
]) {}
