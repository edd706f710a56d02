/*
 * Lays out the view of heads and frames: three page tabs on top, the chosen piece with its power
 * and attributes below them, then three group tabs, an empty box for the cells, and the cost with
 * the buttons. It holds no behaviour; the code that extends it finds the parts by their var names.
 * The page tabs and group tabs are built from the same three places, so their names end in 1, 2 or
 * 3.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";

/**
 * Counted from 1 because the numbers become part of names such as headPageBtn1 and red_1. For
 * place 2 the tab stands at x = 118 + 166 = 284 and its dot at 250 + 166 = 416.
 */
const PLACES = [1, 2, 3] as const;
/**
 * In the order of the numbers in Kind, and read at i - 1; a different order would put labels on
 * the wrong tabs.
 */
const PAGES = ["头像", "头像框", "聊天框"];
/**
 * Spread before a part's own fields, so those win: nameTxt, for example, ends up with size 26 and
 * its own colour.
 */
const text = { type: "Text", fontSize: 22, color: "#b8bfc9", mouseEnabled: false } as const;
const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;

export class PlayerHeadViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "player_title/bg_chenghao.jpg" },
  { type: "Text", var: "titleTxt", text: "头像", bold: true },
  ...PLACES.flatMap(
    (i) =>
      [
        { ...pageTab, var: `headPageBtn${i}`, label: PAGES[i - 1] ?? "", x: 118 + (i - 1) * 166, y: 124 },
        { ...redDot, var: `red_${i}`, x: 250 + (i - 1) * 166, y: 118 },
      ] as const,
  ),
  { type: CompPower, var: "compPower", centerX: 0, y: 200 },
  {
    type: "Text",
    var: "attrBtn",
    text: "属性详情",
    x: 570,
    y: 216,
    fontSize: 22,
    color: "#2be45c",
    underline: true,
    mouseEnabled: true,
  },
  { ...ground, x: 40, y: 268, width: 640, height: 162 },
  { type: "Image", var: "shownImg", x: 76, y: 281, width: 136, height: 136 },
  { ...text, var: "nameTxt", x: 260, y: 300, fontSize: 26, bold: true, color: "#ffd592" },
  { type: CompPower, var: "selbattlepowerTxt", x: 340, y: 352 },
  { type: AttrLines, var: "attrLines", x: 40, y: 438 },
  ...PLACES.flatMap(
    (i) =>
      [
        {
          ...pageTab,
          var: `headTypeBtn${i}`,
          y: 526,
          width: 190,
          labelSize: 24,
          child: [
            {
              ...text,
              var: `txtTitleNum${i}`,
              x: 136,
              y: 18,
              fontSize: 20,
              color: "#fff3d6",
              stroke: 3,
              strokeColor: "#2a1608",
            },
            { ...redDot, var: `GuoupRP_${i}`, x: 168, y: -6 },
          ],
        },
      ] as const,
  ),
  { type: "Box", var: "itemPanel", x: 37, y: 596, width: 646, height: 324 },
  {
    type: "Box",
    var: "costBox",
    x: 280,
    y: 942,
    child: [
      { type: "Image", var: "costtipsBtn", width: 44, height: 44, mouseEnabled: true },
      { ...text, var: "costTxt", x: 54, y: 9, width: 200, fontSize: 24 },
    ],
  },
  { ...jadeButton, var: "useBtn", label: "使用", x: 134, y: 1004 },
  { ...goldButton, var: "upBtn", label: "升级", x: 386, y: 1004 },
  { ...goldButton, var: "activateBtn", label: "激活", x: 260, y: 1004 },
]) {}
