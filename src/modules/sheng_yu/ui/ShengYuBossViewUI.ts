/*
 * Lays out the holy domain's page among the boss pages. A framed picture holds the choice of
 * layers, a column of heads, the chosen boss with its name and the rewards for its owner. Below
 * the frame come the strength left, the setting for pills and the button to go there. The boxes
 * are empty places for the code that builds their contents, and the numbers shown are samples.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { namePlate, plateText } from "../../ride/ui/pageParts";
import { pageText, sayBox } from "../../zongzi/ui/bossPageParts";
import { homeTabs } from "../../zongzi/ui/homeTabs";

/**
 * conAvatar stands at x 390, the middle of the boss's name, which runs from 225 over 330. headBox
 * is 116 wide, like a boss's head item, and its height of 360 has room for three, 348 in all. With
 * toggle off, a click doesn't change ziDongBtn by itself, so its state has to be set from the
 * setting.
 */
export class ShengYuBossViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "BOSS", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { type: "Image", skin: "zongzi/bg_zongzi_shengyu.png", x: 46, y: 128, width: 628, height: 778 },
  {
    type: "Image",
    var: "listImg",
    skin: "zongzi/frame_zongzi_liebiao.png",
    sizeGrid: "24,24,24,24",
    x: 40,
    y: 122,
    width: 640,
    height: 790,
  },
  { type: "Box", var: "layerBox", x: 54, y: 136, width: 612, height: 157 },
  { type: "Box", var: "conAvatar", x: 390, y: 690, mouseEnabled: false },
  { type: "Box", var: "headBox", x: 60, y: 320, width: 116, height: 360 },
  sayBox(190, 306),
  { ...namePlate, x: 225, y: 706 },
  { ...plateText, var: "bossName", x: 225, y: 706, width: 330 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 52,
    y: 760,
    width: 616,
    height: 144,
  },
  { ...pageText, text: "归属奖励", x: 60, y: 764, width: 600, align: "center", color: "#ffd592" },
  { type: "Box", var: "awardBox", x: 60, y: 798, width: 600, height: 99 },
  { ...pageText, text: "体力:", x: 50, y: 936, width: 60 },
  {
    ...pageText,
    var: "drawNum",
    text: "100/100",
    x: 108,
    y: 936,
    width: 90,
    fontSize: 24,
    bold: true,
    color: "#ffffff",
  },
  { type: "Button", var: "addBtn", skin: "common/btn_common_jiahao.png", x: 196, y: 932, width: 38, height: 38 },
  {
    type: "CheckBox",
    var: "ziDongBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    toggle: false,
    x: 460,
    y: 934,
    width: 34,
    height: 34,
    label: "自动使用体力丹",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { ...goldButton, var: "goBtn", label: "前往", x: 260, y: 986 },
  homeTabs,
]) {}
