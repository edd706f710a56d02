/*
 * Lays out the page of the governors' contest without any behaviour of its own. Three boxes share
 * the upper part: the boss, the governor facing his challenger, and the winner alone with his
 * terms and days. Below them come the countdown, the player's rank, the rewards, the rules and the
 * buttons for the current phase. Code that extends or holds this view reaches the parts by their
 * var names and decides what is visible.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { PlayerAvatarItem } from "../PlayerAvatarItem";
import { line, outlined, plate, round } from "./tiduParts";

/**
 * Shared by the texts that take markup; they ignore the mouse, so they do not catch taps.
 */
const html = { type: "HTMLDivElement", mouseEnabled: false } as const;

/**
 * Some parts lie on the same spot and are meant to take turns: btnPray with btnHasPray at x 110,
 * and btnChallengeBoss with btnReady at x 410, where txtTipNoBtn also falls. None is hidden here,
 * so the code must set their visibility. goPvp and goWinner cover the side buttons and need
 * mouseThrough, or taps would not reach those. An avatar is 270 wide, so x 225 puts the winner's
 * middle at 360, half of the page. The var names are used as spelled, so renaming one breaks its
 * users.
 */
export class JiuMenTiduPanelUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  {
    type: "Image",
    var: "imageModelBg",
    skin: "jiumentidu/bg_jmtd_bg.jpg",
    width: 720,
    height: 1280,
    mouseEnabled: true,
  },
  { ...pageTitle, text: "九龙总督" },
  { type: "Button", var: "btnRule", skin: "common/btn_common_wenhao.png", x: 24, y: 40, width: 56, height: 56 },
  { ...round, var: "btnTequan", skin: "jiumentidu/btn_jmtd_tequan.png", x: 20, y: 116 },
  { ...round, var: "btnRank", skin: "jiumentidu/btn_jmtd_paihang.png", x: 20, y: 220 },
  {
    ...round,
    var: "btnBuff",
    skin: "jiumentidu/btn_jmtd_tianzhu.png",
    x: 612,
    y: 116,
    child: [{ type: "Image", var: "iconBuff", x: 20, y: 18, width: 48, height: 48 }],
  },
  { type: "Box", var: "goBoss", x: 360, y: 650, mouseEnabled: false },
  {
    type: "Box",
    var: "goPvp",
    width: 720,
    height: 760,
    mouseThrough: true,
    child: [
      { type: PlayerAvatarItem, var: "player1", x: 50, y: 650 },
      { type: PlayerAvatarItem, var: "player2", x: 400, y: 650 },
      { type: "Image", skin: "jiumentidu/img_jmtd_vs.png", x: 290, y: 440, width: 140, height: 120 },
      { ...outlined, text: "现任总督", x: 50, y: 300, width: 270, align: "center", color: "#ffd592" },
      { ...outlined, text: "挑战者", x: 400, y: 300, width: 270, align: "center", color: "#8af0ff" },
    ],
  },
  {
    type: "Box",
    var: "goWinner",
    width: 720,
    height: 760,
    mouseThrough: true,
    child: [
      { type: PlayerAvatarItem, var: "avatarWinnner", x: 225, y: 660 },
      { ...plate, x: 520, y: 560, width: 180, height: 90 },
      { ...line, text: "当选届数", x: 530, y: 572, width: 100, fontSize: 20 },
      { ...outlined, var: "txtWinnerWiinTime", x: 630, y: 572, width: 60, align: "right", color: "#ffd592" },
      { ...line, text: "在任天数", x: 530, y: 608, width: 100, fontSize: 20 },
      { ...outlined, var: "txtWinnerWiinDay", x: 630, y: 608, width: 60, align: "right", color: "#ffd592" },
    ],
  },
  {
    type: "Box",
    var: "goPeriod",
    x: 270,
    y: 164,
    child: [{ ...outlined, var: "txtPeriod", width: 180, align: "center", fontSize: 26, color: "#ffd592" }],
  },
  { type: "Image", skin: "jiumentidu/img_jmtd_biaoti.png", x: 190, y: 104, width: 340, height: 60 },
  { ...outlined, var: "txtWinner", x: 190, y: 116, width: 340, align: "center", fontSize: 28, color: "#ffe9b8" },

  { ...actionFrame, y: 740, height: 390 },
  { ...html, var: "txtCd", x: 40, y: 756, width: 640, height: 36 },
  { ...line, text: "我的排名：", x: 60, y: 800, width: 120 },
  { ...outlined, var: "txtRank", x: 176, y: 800, width: 160 },
  { ...line, text: "总督奖励", x: 360, y: 800, width: 300, align: "right", color: "#ffd592" },
  { type: "Box", var: "listReward", x: 40, y: 842, width: 640, height: 99 },
  { ...html, var: "txtRule", x: 60, y: 952, width: 600, height: 60 },
  {
    ...jadeButton,
    var: "btnPray",
    label: "膜拜总督",
    x: 110,
    y: 1034,
    child: [{ ...redDot, var: "prayRp", x: 178, y: -6 }],
  },
  { ...jadeButton, var: "btnHasPray", label: "已膜拜", x: 110, y: 1034, gray: true },
  { ...goldButton, var: "btnChallengeBoss", label: "挑战镇门兽", x: 410, y: 1034 },
  { ...goldButton, var: "btnReady", label: "准备迎战", x: 410, y: 1034 },
  { ...html, var: "txtTipNoBtn", x: 370, y: 1054, width: 280, height: 36 },
]) {}
