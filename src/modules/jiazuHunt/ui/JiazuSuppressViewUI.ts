/*
 * Lays out the main page of the guild's hunt: level, score and time at the top, a stage for the
 * avatar in the middle, then a card with the score bar and the boxes, and the sweep and challenge
 * buttons at the bottom. Shared specs are spread first, so the keys after them complete or replace
 * theirs. The class that extends this one reaches the parts by their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { bar, barGround, ground, heading, label, outlined, value } from "../../jiazu/ui/guildParts";

/**
 * Used for the bar's box, its ground and its fill, so the three keep the same width.
 */
const BAR = 620;
/**
 * Places on the bar, at 20%, about 47% and about 77% of its width. Each serves both a mark and its
 * number, which keeps the two in line. Whoever sizes the fill has to reckon with these places, as
 * they needn't match the proportions of the thresholds.
 */
const [DOWN, STAY, NEXT] = [124, 290, 480];
/**
 * These are plain images that act as buttons, hence mouseEnabled. They stand 114 apart, which
 * leaves 10 between them.
 */
const entry = { type: "Image", x: 610, width: 92, height: 104, mouseEnabled: true } as const;
/**
 * With the anchor in the middle, x is the centre of the text: at DOWN, a width of 80 spans 84 to
 * 164, right above the mark.
 */
const threshold = { ...value, ...outlined, y: -34, width: 80, fontSize: 20, align: "center", anchorX: 0.5 } as const;
const mark = { type: "Image", skin: "jiazu/img_jiazu_kedu.png", y: -6, width: 8, height: 40, anchorX: 0.5 } as const;

/**
 * conAvatar overlaps the entries on the right edge and comes before them, so they stay on top.
 * goArrow has no x here: the code that knows the score has to place it, and its middle anchor lets
 * it take a point on the bar as it is.
 */
export class JiazuSuppressViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "jiazu/bg_jiazu_weilie.jpg" },
  { type: "Text", var: "titleTxt", text: "帮会围猎", bold: true },
  {
    type: "Image",
    var: "btnHelp",
    skin: "common/btn_common_wenhao.png",
    x: 30,
    y: 48,
    width: 48,
    height: 48,
    mouseEnabled: true,
  },
  { ...ground, x: 30, y: 130, width: 440, height: 84 },
  { ...label, text: "围猎等级", x: 50, y: 146, width: 110, fontSize: 22 },
  { ...heading, var: "txtJiazuLevel", x: 156, y: 144, width: 90 },
  { ...label, text: "围猎值", x: 250, y: 146, width: 90, fontSize: 22 },
  { ...heading, var: "txtScore", x: 330, y: 144, width: 120 },
  { ...label, text: "本轮剩余", x: 50, y: 180, width: 110, fontSize: 20 },
  { ...value, var: "txtTime", x: 156, y: 180, width: 300, fontSize: 20 },
  { type: "Box", var: "conAvatar", x: 0, y: 200, width: 720, height: 460, mouseThrough: true },
  {
    ...entry,
    var: "btnAssist",
    skin: "jiazu/btn_jiazu_zengsong.png",
    y: 130,
    child: [{ ...redDot, var: "rpAssist", x: 66, y: -6 }],
  },
  { ...entry, var: "btnLog", skin: "jiazu/btn_jiazu_jilu.png", y: 244 },
  { ...entry, var: "btnRewardPreview", skin: "jiazu/btn_jiazu_yulan.png", y: 358 },
  {
    ...entry,
    var: "awardBtn",
    skin: "jiazu/btn_jiazu_weiliejiangli.png",
    y: 472,
    child: [{ ...redDot, var: "rpAward", x: 66, y: -6 }],
  },
  { ...ground, x: 30, y: 660, width: 660, height: 336 },
  { ...label, text: "下轮等级", x: 50, y: 676, width: 110, fontSize: 22 },
  { ...heading, var: "txtNextLv", x: 156, y: 674, width: 140 },
  { ...label, text: "帮会围猎值", x: 456, y: 676, width: 130, fontSize: 22 },
  { ...heading, var: "timesTex", x: 586, y: 674, width: 90, align: "right" },
  {
    type: "Box",
    var: "goBar",
    x: 50,
    y: 760,
    width: BAR,
    height: 28,
    child: [
      { ...barGround, width: BAR, height: 28 },
      { ...bar, var: "barImg", width: BAR, height: 28 },
      { ...mark, var: "goDown", x: DOWN },
      { ...mark, var: "goStay", x: STAY },
      { ...mark, var: "goNext", x: NEXT },
      { ...threshold, var: "txtDown", x: DOWN },
      { ...threshold, var: "txtStay", x: STAY },
      { ...threshold, var: "txtNext", x: NEXT },
      {
        type: "Image",
        var: "goArrow",
        skin: "jiazu/img_jiazu_jiantou.png",
        y: 24,
        width: 28,
        height: 28,
        anchorX: 0.5,
      },
    ],
  },
  { type: "Box", var: "goList", x: 84, y: 838, width: 551, height: 142 },
  { ...jadeButton, var: "mopBtn", label: "扫荡", x: 96, y: 1034, width: 210 },
  {
    ...goldButton,
    var: "chalBtn",
    label: "挑战",
    x: 414,
    y: 1034,
    width: 210,
    child: [{ ...redDot, var: "rpChallenge", x: 192, y: -8 }],
  },
  { ...label, ...outlined, text: "剩余次数", x: 240, y: 1004, width: 110, fontSize: 22 },
  { ...value, ...outlined, var: "timeTex", x: 346, y: 1004, width: 70, fontSize: 22 },
  {
    type: "Image",
    var: "addBtn",
    skin: "common/btn_common_jia.png",
    x: 420,
    y: 996,
    width: 38,
    height: 38,
    mouseEnabled: true,
  },
]) {}
