/*
 * Lays out the full-page entry to the climb, with state and time in the upper part, then the award
 * box, a hint and three buttons.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { teamRow, teamText } from "../../teamBattle/ui/teamParts";

/**
 * With x 40 and width 640 on a page of 720, 40 remain on either side, so centred text stands in
 * the middle of the page.
 */
const middle = { ...teamText, x: 40, width: 640, align: "center" } as const;

/**
 * The opening minutes and the names of awards and buttons are fixed text here, while stateTxt,
 * timeTxt and awardBox start empty. Keys written after a spread override the shared part, so y and
 * height must follow actionFrame.
 */
export class NineEntryUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", var: "bgImg", skin: "nine/bg_loulan.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "九层楼兰" },
  { type: "Button", var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 44, width: 56, height: 56 },
  { type: "Image", skin: "nine/img_loulan_baoxiang.png", x: 210, y: 300, width: 300, height: 300 },
  { ...teamRow, x: 120, y: 620, width: 480, height: 104 },
  { ...middle, var: "stateTxt", y: 630, fontSize: 26, bold: true, color: "#ffd592" },
  { ...middle, var: "timeTxt", y: 676, fontSize: 30, bold: true, color: "#ffffff" },
  { ...actionFrame, y: 752, height: 374 },
  { ...middle, text: "登顶奖励", y: 768, color: "#ffd592" },
  { type: "Box", var: "awardBox", x: 40, y: 808, width: 640, height: 99 },
  { ...middle, text: "每小时5分与35分开启，越早登顶奖励越丰厚", y: 920, fontSize: 20 },
  { ...jadeButton, var: "ranksBtn", label: "排行", x: 40, y: 982 },
  { ...goldButton, var: "goBtn", label: "进入楼兰", x: 260, y: 982 },
  { ...jadeButton, var: "awardsBtn", label: "奖励", x: 480, y: 982 },
]) {}
