/*
 * Lays out the main panel from the top down: title and time, model and grand prize, level and
 * progress, the row of columns, and the buttons. Several parts share a place and are shown in turn
 * by the panel class: the button for buying levels and the picture for the highest level, likewise
 * the activation button and the picture for an activated pass.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle, plateText } from "../../ride/ui/pageParts";
import { MarriageTokenRewardItem } from "../MarriageTokenRewardItem";
import { MarriageTokenStepRewardItem } from "../MarriageTokenStepRewardItem";

/**
 * Anchor of the whole column area: frame, labels, list, divider, milestone column and red dot are
 * placed from it and move together. The two labels lie 208 - 76 = 132 apart, the same distance as
 * the slots at 62 and 194 in a column.
 */
const LIST_Y = 694;
const label = { ...plateText, x: 26, width: 80, fontSize: 22, leading: 6, height: 70 } as const;

/**
 * The words for the grand prize name level 80 outright and have to follow StepLevel of the panel
 * class. The progress picture is inset by 4 in a ground of 378, which leaves the 370 that the
 * panel counts as a full bar. The list box ends at 110 + 452 = 562, where the divider begins, and
 * shows three and a half columns. The model's box ignores the mouse, so that it doesn't take taps
 * meant for what lies around it.
 */
export class MarriageTokenRewardUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "marriageToken/bg_jinling.jpg" },
  { type: "Box", var: "conAvatar", width: 640, height: 600, mouseEnabled: false },
  { ...pageTitle, var: "titleTxt" },
  { type: "Button", var: "btnHelp", skin: "common/btn_common_wenhao.png", x: 640, y: 42, width: 56, height: 56 },
  {
    ...plateText,
    var: "txtTime",
    x: 24,
    y: 108,
    width: 260,
    height: 40,
    fontSize: 22,
    align: "left",
    color: "#ffd592",
  },
  { type: "Image", skin: "marriageToken/img_shuoming.png", y: 506, width: 556, height: 54 },
  { type: "HTMLDivElement", var: "htmlGiftDesc", x: 24, y: 448, width: 530, height: 110, mouseEnabled: false },
  { type: MarriageTokenStepRewardItem, var: "itemStepReward", x: 574, y: 150 },
  { type: "Image", skin: "ride/img_mingzi_paizi.png", x: 558, y: 466, width: 158, height: 44 },
  { ...plateText, text: "80级大奖", x: 558, y: 464, width: 158, height: 44, fontSize: 22 },
  { ...actionFrame, y: 566, height: 112 },
  { type: "Image", skin: "marriageToken/img_dengji.png", x: 36, y: 572, width: 100, height: 100 },
  {
    ...plateText,
    var: "txtLvl",
    x: 36,
    y: 596,
    width: 100,
    fontSize: 38,
    color: "#ffffff",
    stroke: 4,
    strokeColor: "#5a1030",
  },
  {
    type: "Image",
    skin: "marriageToken/img_jindu_di.png",
    x: 150,
    y: 604,
    width: 378,
    height: 36,
    child: [
      { type: "Image", var: "blessImg", skin: "marriageToken/img_jindu.png", x: 4, y: 4, width: 370, height: 28 },
    ],
  },
  {
    ...plateText,
    var: "txtProgress",
    x: 150,
    y: 602,
    width: 378,
    height: 38,
    fontSize: 22,
    stroke: 3,
    strokeColor: "#2a1020",
  },
  {
    type: "Button",
    var: "btnAdd",
    skin: "marriageToken/btn_jia.png",
    stateNum: 1,
    x: 496,
    y: 594,
    width: 56,
    height: 56,
  },
  { ...jadeButton, var: "btnBuy", x: 564, y: 592, width: 124, height: 60, label: "买等级", labelSize: 24 },
  { type: "Image", var: "imgMaxLevel", skin: "common/img_common_yimanji.png", x: 564, y: 580, width: 124, height: 76 },
  { ...actionFrame, y: LIST_Y - 10, height: 334 },
  { ...label, text: "普通\n奖励", y: LIST_Y + 76, color: "#b8e8c8" },
  { ...label, text: "金令\n奖励", y: LIST_Y + 208, color: "#ffd592" },
  { type: "Box", var: "boxList", x: 110, y: LIST_Y, width: 452, height: 313 },
  { type: "Image", skin: "marriageToken/img_fenge.png", x: 562, y: LIST_Y, width: 8, height: 313 },
  { type: MarriageTokenRewardItem, var: "itemReward", x: 572, y: LIST_Y },
  { ...jadeButton, var: "btnView", x: 30, y: 1044, label: "奖励预览" },
  { ...goldButton, var: "btnActive", x: 260, y: 1044, label: "激活金令" },
  { type: "Image", var: "imgActive", skin: "marriageToken/img_yijihuo.png", x: 290, y: 1040, width: 140, height: 80 },
  { ...jadeButton, var: "btnTask", x: 490, y: 1044, label: "金令任务" },
  { ...redDot, var: "RPReward", x: 92, y: LIST_Y - 14 },
  { ...redDot, var: "RPTask", x: 672, y: 1036 },
]) {}
