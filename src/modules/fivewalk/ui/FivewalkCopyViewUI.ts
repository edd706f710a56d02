/*
 * Lays out the 720 by 1280 main page: a wheel of five signs, round buttons at both sides, two
 * panels for the leaders, and a panel with awards, the count and the buttons for a room or a
 * match. `wheel` holds centres and is walked twice, first for the signs and then for the `light`
 * buttons, so the buttons all lie above the signs and their names. It is exported so that other
 * code can find the same points, for example to place `curImg`, which has no x or y here.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { CompHead } from "../../widgets/CompHead";
import { elementSign, helpButton, line, outlined, plate } from "./realmParts";

/** The five realms on their wheel, wood on top. */
export const wheel = [
  [360, 222],
  [530, 346],
  [465, 546],
  [255, 546],
  [190, 346],
] as const;
/**
 * Goes by the index in `wheel`, as the signs and lights do: index 0 is 震木, with sign 1 and
 * `light1`. Reorder one and the others have to follow. There are five names for five centres, so
 * the fallback where this is read is not reached; it satisfies the type of an index that is just a
 * number.
 */
const NAMES = ["震木", "离火", "坤土", "乾金", "坎水"] as const;
/**
 * The signs are 124 wide and the light buttons 148, around the same centre, so a light stands out
 * by 12 on each side. For [360, 222] the sign starts at 298, 160 and its light at 286, 148. The 74
 * in the light buttons is half of their 148, so those numbers change together.
 */
const SIZE = 124;

/**
 * At x 20 and x 612 a width of 88 leaves 20 to both edges of the page; a wider button needs a new
 * x on the right.
 */
const round = { type: "Button", width: 88, height: 88 } as const;

/**
 * `bgImg` comes first, so it lies under everything, and it takes the mouse over the whole page.
 * `imgZhenlong` is a button in spite of its name. `patterns` and `surname` are children of
 * `iconImg` with its full size, so the emblem is three pictures on one spot and moves as one. In
 * `mergeBox` the tick is the part that is set to take the mouse, not its caption.
 */
export class FivewalkCopyViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", var: "bgImg", skin: "wuxinghuanjing/bg_wxhj.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "五绝灵境" },
  { ...helpButton, x: 24, y: 40 },
  { type: "Image", skin: "wuxinghuanjing/img_wxhj_lun.png", x: 140, y: 180, width: 440, height: 440 },
  ...wheel.map(
    ([x, y], i) =>
      ({
        type: "Image",
        skin: elementSign(i + 1),
        x: x - SIZE / 2,
        y: y - SIZE / 2,
        width: SIZE,
        height: SIZE,
        child: [{ ...outlined, text: NAMES[i] ?? "", y: 94, width: SIZE, align: "center", fontSize: 22 }],
      }) as const,
  ),
  ...wheel.map(
    ([x, y], i) =>
      ({
        type: "Button",
        var: `light${(i + 1) as 1 | 2 | 3 | 4 | 5}`,
        skin: "wuxinghuanjing/img_wxhj_xuan.png",
        stateNum: 1,
        x: x - 74,
        y: y - 74,
        width: 148,
        height: 148,
      }) as const,
  ),
  { type: "Image", var: "curImg", skin: "wuxinghuanjing/img_wxhj_jinri.png", width: 76, height: 34 },
  { ...outlined, var: "attrTex", x: 240, y: 360, width: 240, align: "center", fontSize: 26, color: "#ffe9b8" },
  { ...outlined, var: "nextTex", x: 220, y: 400, width: 280, align: "center", fontSize: 20 },
  { ...round, var: "curBtn", skin: "wuxinghuanjing/btn_wxhj_paihang.png", x: 20, y: 116 },
  { ...round, var: "smallBtn", skin: "wuxinghuanjing/btn_wxhj_zhanqu.png", x: 20, y: 220 },
  {
    ...round,
    var: "targetBtn",
    skin: "wuxinghuanjing/btn_wxhj_chengjiu.png",
    x: 612,
    y: 116,
    child: [{ ...redDot, var: "targetRp", x: 66, y: -4 }],
  },
  { ...round, var: "imgZhenlong", skin: "lilian/btn_shilian_guanghuan.png", x: 612, y: 220 },

  // Who leads this week.
  { ...plate, x: 20, y: 632, width: 334, height: 108 },
  { type: CompHead, var: "compHead", x: 30, y: 640, scaleX: 0.82, scaleY: 0.82 },
  { ...line, text: "玩家榜首", x: 136, y: 640, width: 110, fontSize: 20 },
  { ...line, var: "ceng1", x: 246, y: 640, width: 100, align: "right", fontSize: 20, color: "#2be45c" },
  { ...line, var: "name1", x: 136, y: 680, width: 210, bold: true },
  { ...plate, x: 366, y: 632, width: 334, height: 108 },
  {
    type: "Image",
    var: "iconImg",
    x: 380,
    y: 642,
    width: 86,
    height: 86,
    child: [
      { type: "Image", var: "patterns", width: 86, height: 86 },
      { type: "Image", var: "surname", width: 86, height: 86 },
    ],
  },
  { ...line, text: "帮会榜首", x: 482, y: 640, width: 110, fontSize: 20 },
  { ...line, var: "ceng2", x: 592, y: 640, width: 100, align: "right", fontSize: 20, color: "#2be45c" },
  { ...line, var: "name2", x: 482, y: 680, width: 210, bold: true },

  { ...actionFrame, y: 752, height: 374 },
  { ...line, text: "通关奖励", x: 260, y: 768, width: 200, align: "center", color: "#ffd592" },
  { type: "Box", var: "m_spAward", x: 40, y: 812, width: 640, height: 99 },
  { ...line, text: "次数：", x: 290, y: 936, width: 80 },
  { ...line, var: "numTex", x: 362, y: 936, width: 90, bold: true },
  {
    ...jadeButton,
    var: "groupBtn",
    label: "组队房间",
    x: 130,
    y: 988,
    child: [{ ...redDot, var: "rp1", x: 178, y: -6 }],
  },
  {
    ...goldButton,
    var: "matchBtn",
    label: "快速匹配",
    x: 390,
    y: 988,
    child: [{ ...redDot, var: "rp2", x: 178, y: -6 }],
  },
  {
    type: "Box",
    var: "mergeBox",
    x: 420,
    y: 1074,
    width: 160,
    height: 36,
    child: [
      { type: "Image", var: "selectImg", skin: "common/icon_dl_gou01.png", width: 34, height: 34, mouseEnabled: true },
      { ...line, text: "合并次数", x: 42, y: 1, fontSize: 20 },
    ],
  },
]) {}
