/*
 * Builds the upper right part of the main screen: the idle income plate, three ranking entries and
 * two bubbles to their left. The panel holds to the right edge, so the x values, counted from its
 * left, keep their distance from that edge.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseItem } from "../../item/BaseItem";
import { MainPanel } from "../MainPanel";
import { RankEntry } from "../RankEntry";

/**
 * Starts at 40, six pixels after the icon, which ends at 8 + 26 = 34.
 */
const income = {
  type: "Text",
  x: 40,
  width: 126,
  fontSize: 18,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;
/**
 * One icon stands before each income line, at y 5 and y 35.
 */
const icon = { type: "Image", x: 8, width: 26, height: 26 } as const;
/**
 * sizeGrid keeps 20 pixels at each border unstretched, so one picture serves bubbles of 290 by 430
 * and 350 by 96.
 */
const bubble = {
  type: "Image",
  skin: "common/tips_common_bg3.png",
  sizeGrid: "20,20,20,20",
} as const;
/**
 * The three rewards have no x and start hidden; code must spread them out by how many there are.
 */
const reward = { type: BaseItem, mouseEnabled: false, scaleX: 0.8, scaleY: 0.8, y: 328, visible: false } as const;
/**
 * 672 plus the 182 of RankEntryUI gives 854, the width of the panel, so the entries end at its
 * right edge.
 */
const ENTRY_X = 672;

/**
 * The three ranking entries share one place, so they should not be visible together. Both bubbles
 * end at 662 (372 + 290 and 312 + 350), ten pixels before the entries; keep that sum when a width
 * changes.
 */
export class RightTopViewUI extends layout(MainPanel, { width: 854, height: 760, right: 0 }, [
  {
    type: "Image",
    var: "bg",
    skin: "right_top/img_zjm_guaji.png",
    sizeGrid: "12,12,12,12",
    x: 684,
    y: 18,
    width: 164,
    height: 66,
    mouseEnabled: false,
    child: [
      { ...icon, skin: "common/icon_tongyong_1.png", y: 5 },
      { ...icon, skin: "common/4_s.png", y: 35 },
      { ...income, var: "coinTxt", y: 8 },
      { ...income, var: "expTxt", y: 38 },
    ],
  },
  { type: RankEntry, var: "rankOpenBtn", x: ENTRY_X, y: 100, visible: false },
  { type: RankEntry, var: "soaringRankOpenBtn", x: ENTRY_X, y: 100, visible: false },
  { type: RankEntry, var: "cizhouOpenBtn", x: ENTRY_X, y: 100, visible: false },
  {
    ...bubble,
    var: "TipsBox",
    x: 372,
    y: 216,
    width: 290,
    height: 430,
    child: [
      { type: "Image", var: "TipsModeBaselImg", x: 20, y: 22, width: 250, height: 180 },
      {
        type: "Text",
        var: "txt_tips",
        y: 250,
        width: 290,
        align: "center",
        fontSize: 24,
        bold: true,
        color: "#ffd592",
      },
      {
        type: "FontClip",
        var: "fingClip",
        skin: "common/num_common_zl.png",
        sheet: ".1234567890百千万亿古戈尔",
        y: 284,
        width: 290,
        align: "center",
      },
      { ...reward, var: "reward1" },
      { ...reward, var: "reward2" },
      { ...reward, var: "reward3" },
    ],
  },
  {
    ...bubble,
    var: "TipsTextBox",
    x: 312,
    y: 110,
    width: 350,
    height: 96,
    child: [
      { type: "HTMLDivElement", var: "StatementHTML", x: 18, y: 14, width: 300, height: 32, mouseEnabled: false },
      { type: "HTMLDivElement", var: "StatementHTML1", x: 18, y: 50, width: 300, height: 32, mouseEnabled: false },
      {
        type: "Image",
        var: "closeTextBtn",
        skin: "common/btn_tongyong_guanbi.png",
        x: 322,
        y: -14,
        width: 40,
        height: 40,
        mouseEnabled: true,
      },
    ],
  },
]) {}
