/*
 * Lays out two buttons, each with a caption below it. The second pair sits in a box at y 116, so
 * both pairs can use the same offsets: its caption lands at 116 + 74 = 190.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";

const caption = {
  type: "Text",
  y: 74,
  width: 90,
  align: "center",
  fontSize: 20,
  color: "#2be45c",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;
const button = { type: "Button", skin: "common/icon_guwu.png", width: 76, height: 76, x: 7 } as const;

export class InspireButtonsUI extends layout(MainPanel, { width: 90, height: 224, right: 14, bottom: 420 }, [
  { ...button, var: "coinBtn" },
  { ...caption, var: "coinTxt" },
  {
    type: "Box",
    y: 116,
    child: [
      { ...button, var: "ingotBtn" },
      { ...caption, var: "ingotTxt" },
    ],
  },
]) {}
