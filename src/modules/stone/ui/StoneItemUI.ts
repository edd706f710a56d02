/*
 * Lays out one row of a gem list, 430 by 84, whose data is a `GemChoice`. The icon stands on the
 * left, the name and up to four attributes in the middle, and the action's text with its dot on
 * the right. The row has no logic: texts without a preset stay blank until filled, and the arrow
 * starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { GemChoice } from "../StoneItem";

const name = { type: "Text", fontSize: 20, color: "#b8bfc9" } as const;
const value = { type: "Text", fontSize: 20, color: "#ffffff" } as const;
/**
 * Left edges of the two attribute columns. Each value starts 60 after its name, so at 144 and 300.
 */
const [FIRST, SECOND] = [84, 240];

export class StoneItemUI extends layout(ItemRender<GemChoice>, { width: 430, height: 84 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 430,
    height: 84,
  },
  { type: "Image", var: "iconImg", x: 12, y: 12, width: 60, height: 60 },
  { type: "Text", var: "nameTxt", x: FIRST, y: 12, fontSize: 22, bold: true },
  { ...name, var: "typeTxt_1", x: FIRST, y: 46 },
  { ...name, var: "typeTxt_2", x: SECOND, y: 46 },
  { ...name, var: "typeTxt_3", x: FIRST, y: 62 },
  { ...name, var: "typeTxt_4", x: SECOND, y: 62 },
  { ...value, var: "valueTxt_1", x: FIRST + 60, y: 46 },
  { ...value, var: "valueTxt_2", x: SECOND + 60, y: 46 },
  { ...value, var: "valueTxt_3", x: FIRST + 60, y: 62 },
  { ...value, var: "valueTxt_4", x: SECOND + 60, y: 62 },
  {
    type: "Image",
    var: "arrImg",
    skin: "common/icon_zongzi_jiantougreen.png",
    x: 306,
    y: 14,
    width: 26,
    height: 26,
    visible: false,
  },
  {
    type: "Text",
    var: "actTxt",
    x: 330,
    y: 28,
    width: 88,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffd592",
  },
  { ...redDot, var: "dotImg", x: 396, y: 6 },
]) {}
