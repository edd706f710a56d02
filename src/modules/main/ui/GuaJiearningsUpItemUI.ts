/*
 * Lays out a card with a heading and two rows of icon, value, arrow and rise. What the rows have
 * in common stands in constants, which they spread before their own fields.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

const value = {
  type: "Text",
  x: 92,
  width: 170,
  fontSize: 24,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;
const rise = {
  type: "Text",
  x: 296,
  width: 76,
  fontSize: 22,
  color: "#2be45c",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;
/**
 * Fits between its neighbours: the value ends at 92 + 170 = 262 and the rise begins at 296.
 */
const arrow = { type: "Image", skin: "common/zs_tongyong_3.png", x: 266, width: 24, height: 28 } as const;
const icon = { type: "Image", x: 44, width: 40, height: 40 } as const;

/**
 * The anchor makes x and y mean the card's middle. The second row lies 54 below the first in all
 * four columns, as 88 and 142 for the icons, so a row has to be moved in all of them together.
 */
export class GuaJiearningsUpItemUI extends layout(
  ItemRender<number>,
  { width: 380, height: 220, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false },
  [
    { type: "Image", skin: "common/image_mainui_gjsyts.png", width: 380, height: 220 },
    {
      type: "Text",
      text: "挂机收益提升",
      langCode: 460001,
      y: 26,
      width: 380,
      align: "center",
      fontSize: 30,
      bold: true,
      color: "#ffd592",
      stroke: 3,
      strokeColor: "#0a1416",
    },
    { ...icon, skin: "common/icon_tongyong_1.png", y: 88 },
    { ...icon, skin: "common/4_s.png", y: 142 },
    { ...value, var: "coinTxt", text: "12345678/小时", langCode: 460002, y: 94 },
    { ...value, var: "expTxt", text: "12345678/小时", langCode: 460002, y: 148 },
    { ...arrow, y: 94 },
    { ...arrow, y: 148 },
    { ...rise, var: "coinNextTxt", y: 96 },
    { ...rise, var: "expNextTxt", y: 150 },
  ],
) {}
