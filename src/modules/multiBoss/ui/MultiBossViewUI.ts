/*
 * Lays out a full page for a field boss: tabs and arrows on top, a paper with the boss's facts in
 * the middle, awards and the challenge button below. It holds positions and starting looks only;
 * whoever uses the page fills the named parts and shows or hides them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { bossTabs } from "../../single_boss/ui/bossTabs";
import { bossGround, pageText } from "../../zongzi/ui/bossPageParts";
import { layerArrow } from "../../zongzi/ui/layerArrow";

/** Written on paper. */
const inked = { ...pageText, color: "#4c5e8a", bold: true } as const;

/**
 * The paper has two states that share one place. The health bar, its text and reviveTimeTxt all
 * start at x 290 near y 530, so they overlap unless one gives way to the other; the revival text
 * and the killed stamp start hidden. proBar lies exactly on proBg, and 258 is its full width. The
 * arrows mirror each other around the middle of the page: 360 - 276 = 84 and 360 + 276 = 636, with
 * scaleX -1 turning the left one. The follow box has toggle off, so a tap doesn't flip its tick;
 * code must set it.
 */
export class MultiBossViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_yewai.jpg" },
  { ...pageTitle, text: "野外首领" },
  bossTabs,
  { ...layerArrow, var: "preBtn", x: 84, y: 232, scaleX: -1 },
  { ...layerArrow, var: "nextBtn", x: 636, y: 232 },
  { type: "Image", skin: "zongzi/img_zongzi_paper.png", x: 60, y: 370, width: 600, height: 320 },
  { type: "Image", skin: "zongzi/frame_zongzi_touxiang.png", x: 100, y: 420, width: 156, height: 156 },
  { type: "Image", var: "headImg", x: 108, y: 428, width: 140, height: 140 },
  { ...inked, var: "bossNameTxt", x: 290, y: 400, width: 340, fontSize: 30, color: "#9d5119" },
  { ...inked, var: "lastFirstTxt", x: 290, y: 446, width: 340 },
  { ...inked, var: "playerNumTxt", x: 290, y: 486, width: 340 },
  {
    type: "Image",
    var: "proBg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "4,8,4,8",
    x: 290,
    y: 530,
    width: 258,
    height: 28,
  },
  {
    type: "Image",
    var: "proBar",
    skin: "zongzi/pro_zongzi_xueliang.png",
    sizeGrid: "4,8,4,8",
    x: 290,
    y: 530,
    width: 258,
    height: 28,
  },
  {
    ...pageText,
    var: "proTxt",
    x: 290,
    y: 529,
    width: 258,
    align: "center",
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  {
    type: "Image",
    var: "killedImg",
    skin: "zongzi/img_zongzi_yijisha.png",
    x: 112,
    y: 460,
    width: 132,
    height: 66,
    visible: false,
  },
  { ...inked, var: "reviveTimeTxt", x: 290, y: 530, width: 320, color: "#c0261c", visible: false },
  {
    type: "CheckBox",
    var: "followBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    toggle: false,
    x: 290,
    y: 584,
    width: 34,
    height: 34,
    label: "关注",
    labelSize: 22,
    labelColors: "#4c5e8a",
  },
  { ...inked, var: "challengeTxt", text: "挑战次数：", x: 157, y: 640, width: 116 },
  { ...inked, var: "timesTxt", x: 272, y: 640, width: 70 },
  { ...inked, var: "cdTxt", x: 350, y: 640, width: 260 },
  { ...actionFrame, y: 716, height: 410 },
  { type: "Box", var: "awardBox", x: 98, y: 740, width: 524, height: 214 },
  { ...goldButton, var: "killBtn", label: "挑战", guideCompId: 62, x: 260, y: 1000 },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 44, width: 56, height: 56 },
]) {}
