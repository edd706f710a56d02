/*
 * Lays out the entrance panel of the six paths at 720 by 1280: five emblems in a row near the
 * bottom, a centre box with bar, counters and actions, and four pages that start at 164. Spread
 * constants give the parts their shared look, and keys written after a spread replace its values.
 * Emblem n starts at 22 + 137 * (n - 1), so the fifth reaches from 570 to 698 and still fits the
 * width. What is shown when is left to the code that extends this class.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle, wholeScreen } from "../../ride/ui/pageParts";
import { sayBox } from "../../zongzi/ui/bossPageParts";
import { SixKarmaPageBoss } from "../SixKarmaPageBoss";
import { SixKarmaPageCollect } from "../SixKarmaPageCollect";
import { SixKarmaPageLimit } from "../SixKarmaPageLimit";
import { SixKarmaPageLocal } from "../SixKarmaPageLocal";
import { mightBar, note, outlined, plate, value } from "./pathParts";

/**
 * The column of tools ends at 632 + 76 = 708, 12 short of the right edge. The tools stand 96
 * apart, from 166 to 454, and are 88 high, which leaves gaps of 8.
 */
const tool = { type: "Button", x: 632, width: 76, height: 88 } as const;
/**
 * Shared by four boxes. autoKill and autoCollect both keep its x and have y 52, so they lie on the
 * same spot and at most one of them can be shown at a time; autoNpc moves to x 456, on the other
 * side of the button.
 */
const tick = {
  type: "CheckBox",
  skin: "common/checkbox_common.png",
  stateNum: 2,
  toggle: false,
  x: 26,
  width: 34,
  height: 34,
  labelSize: 22,
  labelColors: "#ffffff",
} as const;

/** One of the six ways, as an emblem in its own light. */
const way = <N extends 1 | 2 | 3 | 4 | 5>(n: N) =>
  ({
    type: "Button",
    var: `m_btn${n}`,
    skin: `liudaolunhui/btn_ldlh_dao${n}.png`,
    x: 22 + 137 * (n - 1),
    y: 1030,
    width: 128,
    height: 128,
    child: [{ ...redDot, var: `m_btnR${n}`, x: 98, y: 2 }],
  }) as const;

/**
 * x is the end of the label plus 6: the label from 0 to 110 gives 116, the one from 340 to 440
 * gives 446.
 */
const cost = (x: number) => ({ ...value, x, width: 100 }) as const;

/**
 * The order of the parts matters: what comes later lies over what comes before, so the pages stand
 * last and imgChosen before the emblems. imgChosen has no x, and goCenter and the rows in it have
 * no y; until code sets these, the rows lie on top of each other. They take 34 + 34 + 36 + 100 =
 * 204 of the 300 in goCenter. timeTex lies over the place of btnChallenge and starts hidden.
 * rewardBox is 600 wide but scaled by 0.88, so it reaches from 84 to 612, within the 680 of its
 * plate.
 */
export class SixKarmaEntrancePanelUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  // It is also what is seen before the large pictures are there.
  wholeScreen,
  { type: "Image", var: "bg", width: 720, height: 1280, mouseEnabled: true },
  { type: "Image", var: "imgLand", width: 720, height: 720, mouseEnabled: false },
  { ...pageTitle, text: "六道轮回" },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { type: "Button", var: "btnRule", skin: "common/btn_common_wenhao.png", x: 24, y: 46, width: 56, height: 56 },
  {
    type: "Box",
    var: "bossCon",
    width: 720,
    height: 600,
    mouseEnabled: false,
    child: [{ type: "Box", var: "avatarBox", x: 430, y: 550, mouseEnabled: false }],
  },
  sayBox(300, 168),
  {
    type: "Box",
    var: "goTopTargetCon",
    x: 24,
    y: 104,
    width: 600,
    height: 56,
    child: [
      {
        type: "Box",
        var: "goTopTarget",
        x: 130,
        width: 400,
        height: 46,
        child: [
          { ...plate, width: 400, height: 46 },
          { ...note, var: "txtLblTargetLabel", x: 20, y: 8, width: 200, align: "right" },
          { ...value, var: "txtLblTargetValue", x: 228, y: 8, width: 160, color: "#ffd592" },
        ],
      },
    ],
  },
  { type: "Box", var: "goGroup", y: 164, width: 720, height: 400 },
  { type: "Button", var: "btnRule2", skin: "common/btn_common_wenhao.png", width: 46, height: 46 },
  { ...tool, var: "btnViewMap", skin: "liudaolunhui/btn_ldlh_ditu.png", y: 166 },
  { ...tool, var: "btnLogToday", skin: "liudaolunhui/btn_ldlh_zhankuang.png", y: 262 },
  { ...tool, var: "btnDrop", skin: "zongzi/btn_zongzi_yulan.png", y: 358 },
  { ...tool, var: "autoSetBtn", skin: "zongzi/btn_zongzi_shezhi.png", y: 454 },
  {
    type: "Box",
    var: "goRewardBoss",
    x: 20,
    y: 566,
    width: 680,
    height: 112,
    child: [
      { ...plate, width: 680, height: 112 },
      {
        ...note,
        var: "txtReward",
        text: "击败奖励",
        x: 16,
        y: 12,
        width: 60,
        height: 88,
        wordWrap: true,
        color: "#ffd592",
      },
      { type: "Box", var: "rewardBox", x: 84, y: 12, width: 600, height: 100, scaleX: 0.88, scaleY: 0.88 },
    ],
  },
  {
    type: "Box",
    var: "goCenter",
    x: 20,
    width: 680,
    height: 300,
    child: [
      { ...actionFrame, var: "frame", x: 0, height: 300 },
      {
        type: "Box",
        var: "goSoul",
        x: 24,
        width: 632,
        height: 34,
        child: [
          { ...note, text: "威势值", y: 2, width: 80 },
          ...mightBar(90, 3, 540),
          { ...value, ...outlined, var: "txtSoulProgress", x: 90, y: 2, width: 540, align: "center", fontSize: 22 },
        ],
      },
      {
        type: "Box",
        var: "goCost",
        x: 24,
        width: 632,
        height: 34,
        child: [
          { ...note, text: "BOSS疲劳", y: 2, width: 110 },
          { ...cost(116), var: "txtCostValue1", y: 2 },
          { ...note, text: "助威奖励", x: 340, y: 2, width: 100 },
          { ...cost(446), var: "txtCostValue3", y: 2 },
        ],
      },
      { ...value, var: "txtUnit", x: 24, width: 632, height: 36, align: "center", color: "#ffe9b8" },
      {
        type: "Box",
        var: "goAction",
        width: 680,
        height: 100,
        child: [
          { ...tick, var: "btnFollow", label: "关注", y: 6 },
          { ...tick, var: "autoKill", label: "自动挑战", y: 52 },
          { ...tick, var: "autoCollect", label: "自动采集", y: 52 },
          { ...tick, var: "autoNpc", label: "自动交付", x: 456, y: 30 },
          { ...goldButton, var: "btnChallenge", label: "前往", x: 240, y: 10 },
          {
            ...value,
            var: "timeTex",
            x: 190,
            y: 10,
            width: 300,
            height: 74,
            align: "center",
            color: "#ef432c",
            visible: false,
          },
          { type: "Button", var: "aiBtn", skin: "zongzi/btn_zongzi_mishu.png", x: 596, y: 2, width: 68, height: 80 },
        ],
      },
    ],
  },
  { type: "Image", var: "imgChosen", skin: "liudaolunhui/frame_ldlh_xuanzhong.png", y: 1030, width: 128, height: 128 },
  way(1),
  way(2),
  way(3),
  way(4),
  way(5),
  { ...jadeButton, var: "btnRank", label: "六派威势", x: 130, y: 1178 },
  {
    ...goldButton,
    var: "btnGlove",
    label: "六派助威",
    x: 390,
    y: 1178,
    child: [{ ...redDot, var: "gloveDot", x: 180, y: -8 }],
  },
  { type: SixKarmaPageLocal, var: "page1", y: 164 },
  { type: SixKarmaPageCollect, var: "page2", y: 164 },
  { type: SixKarmaPageBoss, var: "page3", y: 164 },
  { type: SixKarmaPageLimit, var: "page4", y: 164 },
]) {}
