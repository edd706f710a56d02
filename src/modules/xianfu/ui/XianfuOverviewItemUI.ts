/*
 * Lays out one cell of the overview grid, with a building's picture, name and state, a lock over
 * the picture and a red dot in the corner. Its data is a plain number, and its size must agree
 * with the list in XianfuOverviewAlertUI.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { strong, text } from "./dialogTexts";

export class XianfuOverviewItemUI extends layout(ItemRender<number>, { width: 292, height: 232, mouseEnabled: true }, [
  { type: "Image", skin: "pankou/img_pk_zonglandi.png", width: 292, height: 232 },
  { type: "Image", var: "buildImg", x: 61, y: 10, width: 170, height: 146 },
  { type: "Image", var: "lockImg", skin: "item/icon_common_suo.png", x: 120, y: 66, width: 52, height: 52 },
  { ...strong, var: "nameTxt", y: 160, width: 292, align: "center", color: "#ffd592" },
  { ...text, var: "stateTxt", y: 193, width: 292, align: "center", fontSize: 21 },
  { ...redDot, var: "dotImg", x: 262, y: 2 },
]) {}
