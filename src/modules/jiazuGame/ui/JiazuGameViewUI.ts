/*
 * Lays out the main page of the guild contest. Its middle holds two boxes over almost the same
 * area: box1 lists pairings and box2 draws a knockout tree of eight teams with a ninth in the
 * centre. The layout hides neither, so the code that drives the page has to choose one. The same
 * goes for the heading, where a round number and the centred text for the finals share one strip.
 * Entry buttons stand above, arrows at the sides, and awards, rank and the way into battle below.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { heading, label, nobody, outlined, value } from "../../jiazu/ui/guildParts";
import { JiazuGameItem } from "../JiazuGameItem";
import { JiazuGamePairItem } from "../JiazuGamePairItem";

/**
 * The four entries stand 166 apart from x 64; each adds its own picture.
 */
const entry = { type: "Image", y: 120, width: 92, height: 104, mouseEnabled: true } as const;
const help = {
  type: "Image",
  skin: "common/btn_common_wenhao.png",
  width: 48,
  height: 48,
  mouseEnabled: true,
} as const;
/**
 * The page is 720 wide, so x 0 and 672 put the two arrows flush with its edges.
 */
const arrow = { type: "Image", y: 540, width: 48, height: 72, mouseEnabled: true } as const;
/**
 * Has no size, because every stroke of the tree stretches this one picture to its own width and
 * height.
 */
const line = { type: "Image", skin: "jiazuliansai/img_jzls_xian.png" } as const;

/** Four slots on each side of the page, pair by pair; the champion stands in the middle. */
const SLOT_Y = [0, 132, 284, 416] as const;
/**
 * Numbers run from 1: 1 to 4 go down the left side and 5 to 8 down the right. Slot 6 gets x 488
 * and SLOT_Y[5 % 4], which is 132. For these numbers the index stays within 0 to 3, so the
 * fallback 0 only satisfies the type.
 */
const slot = (n: number) => ({ type: JiazuGameItem, x: n <= 4 ? 6 : 488, y: SLOT_Y[(n - 1) % 4] ?? 0 }) as const;
/**
 * The short stroke from a slot towards the centre, 56 below the top of that slot; path 6 lies at
 * 132 + 56 = 188.
 */
const path = (n: number) =>
  ({ ...line, x: n <= 4 ? 150 : 460, y: (SLOT_Y[(n - 1) % 4] ?? 0) + 56, width: 30, height: 6 }) as const;
/**
 * The upright that joins two neighbouring paths. Pairs 1 and 2 are on the left, 3 and 4 on the
 * right, odd ones on top. Pair 1 runs from 56 to 194, from the top of path 1 to the bottom of path
 * 2, so a change to SLOT_Y needs new numbers here as well.
 */
const pair = (n: number) =>
  ({ ...line, x: n <= 2 ? 178 : 456, y: n % 2 === 1 ? 56 : 340, width: 6, height: 138 }) as const;

/**
 * Lines come before the teams in box2, so that the teams are drawn over them. showImg comes last
 * and starts hidden; once shown it lies over the rest of the page.
 */
export class JiazuGameViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "jiazuliansai/bg_jzls.jpg" },
  { type: "Text", var: "titleTxt", text: "帮会联赛", bold: true },
  { ...help, var: "helpBtn", x: 30, y: 48 },
  {
    ...entry,
    var: "guessBtn",
    skin: "jiazuliansai/btn_jzls_jingcai.png",
    x: 64,
    child: [{ ...redDot, var: "rp2", x: 66, y: -6 }],
  },
  { ...entry, var: "rankBtn", skin: "jiazuliansai/btn_jzls_paihang.png", x: 230 },
  { ...entry, var: "dataBtn", skin: "jiazuliansai/btn_jzls_zhanji.png", x: 396 },
  { ...entry, var: "awardBtn", skin: "jiazuliansai/btn_jzls_jiangli.png", x: 562 },
  {
    type: "Box",
    var: "topBox",
    x: 60,
    y: 236,
    width: 600,
    height: 60,
    child: [
      { type: "Image", skin: "jiazuliansai/img_jzls_biaoti.png", x: 100, width: 400, height: 56 },
      {
        ...heading,
        ...outlined,
        var: "topTex",
        text: "积分赛第",
        x: 150,
        y: 12,
        width: 160,
        align: "right",
        fontSize: 30,
      },
      { ...heading, ...outlined, var: "topTexValue", x: 312, y: 12, width: 100, fontSize: 30 },
      {
        ...heading,
        ...outlined,
        var: "topImg",
        text: "决赛圈",
        x: 0,
        y: 12,
        width: 600,
        align: "center",
        fontSize: 30,
      },
    ],
  },
  { ...label, ...outlined, var: "timeTex", x: 60, y: 302, width: 600, align: "center" },
  {
    type: "Box",
    var: "box1",
    x: 40,
    y: 340,
    width: 640,
    height: 560,
    child: [
      {
        type: "List",
        var: "list",
        width: 640,
        height: 560,
        repeatX: 1,
        spaceY: 4,
        vScrollBarSkin: "",
        cell: JiazuGamePairItem,
      },
      { type: "Box", var: "noImg", x: 120, y: 160, width: 400, height: 190, child: nobody("本场对阵尚未公布") },
    ],
  },
  {
    type: "Box",
    var: "box2",
    x: 40,
    y: 346,
    width: 640,
    height: 560,
    child: [
      { ...path(1), var: "line1" },
      { ...path(2), var: "line2" },
      { ...path(3), var: "line3" },
      { ...path(4), var: "line4" },
      { ...path(5), var: "line5" },
      { ...path(6), var: "line6" },
      { ...path(7), var: "line7" },
      { ...path(8), var: "line8" },
      { ...pair(1), var: "line12" },
      { ...pair(2), var: "line34" },
      { ...pair(3), var: "line56" },
      { ...pair(4), var: "line78" },
      { ...line, var: "line1234", x: 184, y: 270, width: 60, height: 6 },
      { ...line, var: "line5678", x: 396, y: 270, width: 60, height: 6 },
      { ...slot(1), var: "team1" },
      { ...slot(2), var: "team2" },
      { ...slot(3), var: "team3" },
      { ...slot(4), var: "team4" },
      { ...slot(5), var: "team5" },
      { ...slot(6), var: "team6" },
      { ...slot(7), var: "team7" },
      { ...slot(8), var: "team8" },
      { type: JiazuGameItem, var: "team9", x: 247, y: 186 },
    ],
  },
  { ...arrow, var: "leftBtn", skin: "jiazuliansai/btn_jzls_zuo.png", x: 0 },
  { ...arrow, var: "rightBtn", skin: "jiazuliansai/btn_jzls_you.png", x: 672 },
  { ...heading, ...outlined, var: "awardTex", x: 60, y: 914, width: 240 },
  {
    ...value,
    ...outlined,
    var: "allTex",
    text: "赛程说明",
    x: 500,
    y: 916,
    width: 160,
    align: "right",
    underline: true,
    mouseEnabled: true,
  },
  { type: "Box", var: "m_spAward", x: 60, y: 946, width: 600, height: 100 },
  { type: "HTMLDivElement", var: "rankTex", x: 50, y: 1098, width: 380, height: 40, mouseEnabled: false },
  {
    ...goldButton,
    var: "goBtn",
    label: "进入战场",
    x: 450,
    y: 1080,
    width: 210,
    child: [{ ...redDot, var: "rp1", x: 192, y: -8 }],
  },
  {
    type: "Box",
    var: "showImg",
    x: 110,
    y: 600,
    width: 500,
    height: 70,
    visible: false,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", width: 500, height: 70 },
      { ...heading, ...outlined, var: "guessTex", y: 20, width: 500, align: "center" },
    ],
  },
]) {}
