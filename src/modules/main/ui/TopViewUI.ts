/*
 * Builds the top strip of the main screen: the player's head, level, name, VIP sign and power on
 * the left, four companion cells below them, and three money counters on the right. The purse box
 * lies over the head group and both let clicks through their empty areas, so parts of one do not
 * block the other. Red dot and companions start hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { CompHead } from "../../widgets/CompHead";
import { CompPower } from "../../widgets/CompPower";
import { MainPanel } from "../MainPanel";
import { MainUnitItem } from "../MainUnitItem";

/**
 * Counters stand 2 apart at x 344, 468 and 592. The last ends at 714, just inside the 720 wide
 * strip, so a wider counter needs a new start.
 */
const COUNTER = 122;
/**
 * Starts at 10 to leave room for the icon, which hangs over its left end.
 */
const purse = { type: "Image", skin: "top/floor_zjm_qiandai.png", x: 10, width: 108, height: 32 } as const;
/**
 * Larger than the purse on purpose of overlap: 36 high against 32, from y -3 to 33.
 */
const icon = { type: "Image", x: -4, y: -3, width: 36, height: 36 } as const;
/**
 * Fills the space from the icon's end at 32 to the plus at 93; a longer number has 62 pixels.
 */
const amount = {
  type: "Text",
  x: 31,
  width: 62,
  height: 32,
  align: "center",
  valign: "middle",
  fontSize: 17,
  bold: true,
  color: "#ffffff",
} as const;
/**
 * Ends at 117, one pixel inside the purse, which ends at 118.
 */
const plus = { type: "Button", skin: "top/btn_zjm_jiahao.png", x: 93, y: 4, width: 24, height: 24 } as const;
/**
 * Used by the level and the name; the amounts have no outline.
 */
const outlined = { stroke: 3, strokeColor: "#0a1416" } as const;

/** How far inside its group the head stands. */
const HEAD = 119;
/**
 * The four cells stand 48 apart, from x 243 to 387, which leaves 4 between cells of 44.
 */
const companion = { type: MainUnitItem, y: 104, visible: false } as const;

/**
 * The shade is 960 wide and centred, so it reaches 120 beyond the strip on both sides. In vipBox
 * scales multiply: the number is drawn at 0.6 * 0.62 = 0.372 of its size.
 */
export class TopViewUI extends layout(MainPanel, { width: 720, height: 130, centerX: 0 }, [
  {
    type: "Image",
    var: "shadeImg",
    skin: "top/img_zjm_yinying.png",
    centerX: 0,
    width: 960,
    height: 120,
    mouseEnabled: false,
  },
  {
    type: "Box",
    var: "headContainer",
    width: 460,
    height: 130,
    mouseThrough: true,
    child: [
      { type: CompHead, var: "compHead", x: HEAD + 6, y: 6, mouseEnabled: true },
      { type: "Image", skin: "top/floor_zjm_dengji.png", x: HEAD + 22, y: 98, width: 80, height: 30 },
      {
        type: "Text",
        var: "levelTxt",
        x: HEAD + 22,
        y: 98,
        width: 80,
        height: 29,
        align: "center",
        valign: "middle",
        fontSize: 18,
        bold: true,
        color: "#ffffff",
        ...outlined,
      },
      {
        type: "Text",
        var: "nameTxt",
        x: HEAD + 124,
        y: 10,
        width: 150,
        height: 34,
        valign: "middle",
        fontSize: 22,
        bold: true,
        color: "#fff3d6",
        ...outlined,
      },
      {
        type: "Box",
        var: "vipBox",
        x: HEAD + 260,
        y: 13,
        width: 130,
        height: 48,
        scaleX: 0.6,
        scaleY: 0.6,
        child: [
          { type: "Image", var: "vipBtn", skin: "top/btn_zjm_vip.png", width: 130, height: 48 },
          { type: "FontClip", var: "vipNum", y: 13, scaleX: 0.62, scaleY: 0.62, mouseEnabled: false },
          { type: "Image", var: "vipDot_img", skin: "common/icon_common_hongdian.png", x: 112, y: -8, visible: false },
        ],
      },
      { type: CompPower, var: "conPower", x: HEAD + 202, y: 46 },
      { ...companion, var: "head1", x: HEAD + 124 },
      { ...companion, var: "head2", x: HEAD + 172 },
      { ...companion, var: "head3", x: HEAD + 220 },
      { ...companion, var: "head4", x: HEAD + 268 },
    ],
  },
  {
    type: "Box",
    var: "purseBox",
    width: 720,
    height: 48,
    mouseThrough: true,
    child: [
      {
        type: "Box",
        var: "imgGold",
        x: 344,
        y: 8,
        width: COUNTER,
        height: 32,
        child: [
          { ...purse, var: "goldBg" },
          { ...icon, var: "goldIcon" },
          { ...amount, var: "goldTxt" },
          { ...plus, var: "btnGold" },
        ],
      },
      {
        type: "Box",
        var: "imgBind",
        x: 344 + COUNTER + 2,
        y: 8,
        width: COUNTER,
        height: 32,
        child: [
          { ...purse, var: "bindBg" },
          { ...icon, var: "bindIcon" },
          { ...amount, var: "bindTxt" },
          { ...plus, var: "btnBind" },
        ],
      },
      {
        type: "Box",
        var: "imgDiamond",
        x: 344 + 2 * (COUNTER + 2),
        y: 8,
        width: COUNTER,
        height: 32,
        child: [
          { ...purse, var: "diamondBg" },
          { ...icon, var: "diamondIcon" },
          { ...amount, var: "diamondTxt" },
          { ...plus, var: "btnDiamond" },
        ],
      },
    ],
  },
]) {}
