/*
 * Lays out the strengthening window as a tree of plain data, which `layout` turns into a base
 * class. Each `var` names the field through which the panel reaches that node, so renaming one
 * here breaks the panel. Whatever makes sense only with worn equipment sits inside `noEquipBox`,
 * so a single switch hides it, while the hint for an empty body, the parts and the two master
 * frames stay outside.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import {
  masterBar,
  masterDot,
  masterGround,
  masterSign,
  masterTitle,
  masterTrack,
  masterValue,
} from "../../stone/ui/masterParts";
import { CompPower } from "../../widgets/CompPower";
import { EquipParts } from "../../widgets/EquipParts";

/**
 * Tops of the three attribute lines, 44 apart. Name, value, arrow and gain of one attribute share
 * an entry, so moving a line means changing only this.
 */
const LINES = [764, 808, 852] as const;
/**
 * The base for all texts of an attribute line. The columns must not overlap: the name ends at 280,
 * the value runs from 290 to 400, the arrow from 416 to 440, and the gain starts at 450.
 */
const name = {
  type: "Text",
  x: 150,
  width: 130,
  height: 34,
  valign: "middle",
  fontSize: 24,
  color: "#b8bfc9",
} as const;
const value = { ...name, x: 290, width: 110, color: "#ffffff" } as const;
const gain = { ...name, x: 450, width: 120, color: "#2be45c" } as const;
/**
 * The arrow is 24 high and the texts are 34, so the nodes add 5 to the line's top to centre it.
 */
const arrow = {
  type: "Image",
  skin: "common/icon_zongzi_jiantougreen.png",
  x: 416,
  width: 24,
  height: 24,
} as const;
/**
 * Icon and text share top and height, so they stand on one line. The icon at 118 ends at 162 and
 * its text starts at 168; the copper pair repeats this 270 further right.
 */
const costIcon = { type: "Image", y: 914, width: 44, height: 44 } as const;
const costText = { type: "Text", y: 914, width: 220, height: 44, valign: "middle", fontSize: 24, bold: true } as const;

/**
 * Later nodes lie above earlier ones, so the ground comes first and the red dot last, over the
 * upper right corner of the single upgrade button. `noEquipBox` spans the whole window above the
 * parts and master frames, and `mouseThrough` lets clicks on its empty places reach them.
 */
export class IntensiveViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "intensive/bg_qianghua.jpg" },
  { type: "Text", var: "titleTxt", text: "强化", bold: true },
  { type: EquipParts, var: "parts", y: 136 },
  {
    ...masterGround,
    var: "DSFrameImg",
    x: 204,
    y: 146,
    child: [
      { ...masterSign, skin: "intensive/icon_dashi_1.png" },
      { ...masterTitle, var: "conTxt1" },
      masterTrack,
      { ...masterBar, var: "progressBar" },
      { ...masterValue, var: "proTxt_1" },
      { ...masterDot, var: "redImg" },
    ],
  },
  {
    ...masterGround,
    var: "DSFrameImg2",
    x: 204,
    y: 232,
    child: [
      { ...masterSign, skin: "intensive/icon_dashi_2.png" },
      { ...masterTitle, var: "conTxt2" },
      masterTrack,
      { ...masterBar, var: "progressBar2" },
      { ...masterValue, var: "proTxt_2" },
      { ...masterDot, var: "redImg2" },
    ],
  },
  {
    type: "Text",
    var: "emptyTxt",
    text: "穿戴装备后即可强化",
    y: 800,
    width: 720,
    align: "center",
    fontSize: 26,
    color: "#b8bfc9",
  },
  {
    type: "Box",
    var: "noEquipBox",
    width: 720,
    height: 1280,
    mouseThrough: true,
    child: [
      { type: CompPower, var: "compPower", centerX: 0, y: 640 },
      {
        type: "Image",
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        x: 24,
        y: 734,
        width: 672,
        height: 390,
      },
      { ...name, var: "pro_1", y: LINES[0] },
      { ...name, var: "pro_2", y: LINES[1] },
      { ...name, var: "pro_3", y: LINES[2] },
      { ...value, var: "proNumTxt_1", y: LINES[0] },
      { ...value, var: "proNumTxt_2", y: LINES[1] },
      { ...value, var: "proNumTxt_3", y: LINES[2] },
      { ...arrow, var: "arrImg_1", y: LINES[0] + 5 },
      { ...arrow, var: "arrImg_2", y: LINES[1] + 5 },
      { ...arrow, var: "arrImg_3", y: LINES[2] + 5 },
      { ...gain, var: "upProNumTxt_1", y: LINES[0] },
      { ...gain, var: "upProNumTxt_2", y: LINES[1] },
      { ...gain, var: "upProNumTxt_3", y: LINES[2] },
      { ...costIcon, var: "stoneImg", x: 118 },
      { ...costText, var: "stoneTxt", x: 168 },
      { ...costIcon, var: "goldImg", x: 388 },
      { ...costText, var: "goldTxt", x: 438 },
      {
        type: "Image",
        var: "manjiText",
        skin: "common/img_common_yimanji.png",
        x: 270,
        y: 956,
        width: 180,
        height: 104,
        visible: false,
      },
      { ...jadeButton, var: "oneInstenBtn", x: 118, y: 996, width: 220, label: "一键强化" },
      { ...goldButton, var: "instenBtn", x: 382, y: 996, width: 220, label: "强化" },
      { ...redDot, var: "rpImg", x: 584, y: 986 },
    ],
  },
]) {}
