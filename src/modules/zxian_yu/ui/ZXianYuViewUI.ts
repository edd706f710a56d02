/*
 * Lays out the jade page: the amount held on top, today's gain and the cap in a frame, and the way
 * to payment below. Parts with a var are filled or wired by ZXianYuPanel, the rest is fixed.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";

/**
 * 600 wide from 60 on, so centred on the 720 wide page.
 */
const text = {
  type: "Text",
  x: 60,
  width: 600,
  align: "center",
  fontSize: 24,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/**
 * capTxt is an HTML element because its one line mixes two colors, which the panel sets through
 * innerHTML.
 */
export class ZXianYuViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "zxian_yu/bg_xianyu.png" },
  { ...pageTitle, text: "仙玉" },
  { type: "Button", var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 640, y: 112, width: 56, height: 56 },
  { type: "Image", skin: "zxian_yu/img_xianyu_yu.png", x: 210, y: 260, width: 300, height: 300 },
  { ...text, var: "heldTxt", y: 590, fontSize: 30, bold: true, color: "#ffd592" },
  { ...actionFrame, y: 690, height: 240 },
  { ...text, text: "今日元宝充值已获取仙玉:", y: 726 },
  { ...text, var: "TodayTipsText", y: 766, fontSize: 40, bold: true, color: "#50ff28" },
  { type: "HTMLDivElement", var: "capTxt", x: 40, y: 838, width: 640, height: 34 },
  { ...text, text: "（元宝充值指通过充值界面购买元宝进行的充值）", y: 880, fontSize: 20, color: "#b8bfc9" },
  { ...goldButton, var: "goBottomBtn", label: "前往充值", x: 260, y: 970 },
]) {}
