/*
 * Declares the fixed parts of one list row for a designation record and holds no logic, so texts,
 * visibility and clicks are left to code that reaches the parts by their var names. The ground
 * fills the upper 130 pixels with picture, level, cost and buttons, and bonusesBox starts just
 * below it with the attribute lines, which run past the row's height of 140.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { attrTexts } from "./attrTexts";

/**
 * Spread after the button presets, so these sizes win over whatever the presets bring.
 */
const small = { width: 132, height: 58, labelSize: 24 } as const;

/**
 * WearBtn and OpenBtn fit above each other, but useBtn covers y 36 to 94 in the same column and
 * overlaps both when shown with them.
 */
export class PlayerTitleItemUI extends layout(ItemRender<RowOf<"designation">>, { width: 672, height: 140 }, [
  {
    type: "Image",
    var: "BGImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 672,
    height: 130,
  },
  { type: "Image", var: "titleImg", x: 20, y: 16, width: 234, height: 70 },
  { type: "Text", var: "timeText3", x: 20, y: 96, width: 234, align: "center", fontSize: 20, color: "#ffd592" },
  { type: "Text", var: "levelTxt", x: 270, y: 22, width: 110, fontSize: 22, color: "#fff3d6", bold: true },
  { type: "HTMLDivElement", var: "costHtml", x: 262, y: 66, width: 126, height: 40, mouseEnabled: false },
  { ...goldButton, ...small, var: "AllBtn", x: 390, y: 36 },
  { ...redDot, var: "dotImg", x: 502, y: 26 },
  { ...jadeButton, ...small, var: "WearBtn", x: 530, y: 6 },
  { ...goldButton, ...small, var: "useBtn", label: "使用", x: 530, y: 36 },
  {
    type: "Image",
    var: "OpenBtn",
    skin: "common/btn_jiantou_fanye03.png",
    x: 574,
    y: 76,
    width: 44,
    height: 44,
    mouseEnabled: true,
  },
  {
    type: "Box",
    var: "bonusesBox",
    y: 134,
    width: 672,
    child: [
      ...attrTexts(40, 310, 0, 46),
      { type: "Text", var: "ratingTxt", text: "评分", x: 40, fontSize: 22, color: "#ffd592" },
      { type: "Text", var: "valueTextpf", x: 100, fontSize: 22, color: "#ffffff" },
    ],
  },
]) {}
