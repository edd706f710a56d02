/*
 * Lays out a strip of 662 by 96 that advertises a privilege: an icon, a line of text and a button,
 * with a mark for what is already active.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

/**
 * wanChengImg stands at the button's end of the strip and starts hidden. Code that shows it should
 * hide okBtn, or the two are drawn over each other.
 */
export class PrivilegeStripUI extends layout(BaseView, { width: 662, height: 96 }, [
  {
    type: "Image",
    var: "tipsBg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 662,
    height: 96,
  },
  {
    type: "Image",
    var: "tipsImg",
    skin: "assets/icon/ui/zhizun/icon_zhandou.png",
    x: 18,
    y: 13,
    width: 70,
    height: 70,
  },
  {
    type: "Text",
    var: "tipsText",
    text: "火速升级,首选特权卡",
    x: 106,
    y: 32,
    width: 330,
    fontSize: 26,
    color: "#ffd592",
  },
  { ...goldButton, var: "okBtn", label: "前往激活", x: 450, y: 13, height: 70 },
  {
    type: "Image",
    var: "wanChengImg",
    skin: "common/img_common_yijihuo.png",
    x: 486,
    y: 2,
    width: 126,
    height: 92,
    visible: false,
  },
]) {}
