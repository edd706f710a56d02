/*
 * Lays out one row of the talisman list. A value and its power stand on the upper line, three
 * pairs of name and type on the lower one, and a state image or a button on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * Shared by the lower line. Apart from name1 these texts get no x, so the code that fills the row
 * has to place them, or they lie on top of each other.
 */
const text = { type: "Text", y: 68, fontSize: 20 } as const;

/**
 * The state image spans 468 to 576 and the button 454 to 584, so there is room for one at a time.
 */
export class FightTalismanItemUI extends layout(ItemRender<object>, { width: 601, height: 108 }, [
  { type: "Image", skin: "faxiang/floor_faxiang_jihuo.png", sizeGrid: "24,24,24,24", width: 601, height: 108 },
  { type: "Text", var: "valueTxt", x: 24, y: 22, width: 220, fontSize: 24, bold: true, color: "#ffd592" },
  { type: "Text", text: "战力", x: 250, y: 23, fontSize: 22, bold: true, color: "#ffd592" },
  {
    type: "FontClip",
    var: "powerNum",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 304,
    y: 20,
    scaleX: 0.7,
    scaleY: 0.7,
  },
  { ...text, var: "name1", x: 24, color: "#b8bfc9" },
  { ...text, var: "type1", color: "#ffffff" },
  { ...text, var: "name2", color: "#b8bfc9" },
  { ...text, var: "type2", color: "#ffffff" },
  { ...text, var: "name3", color: "#b8bfc9" },
  { ...text, var: "type3", color: "#ffffff" },
  { type: "Image", var: "stateImg", x: 468, y: 16, width: 108, height: 76 },
  {
    type: "Button",
    var: "openBtn",
    skin: "common/btn_common_duananniu.png",
    label: "激活",
    x: 454,
    y: 24,
    width: 130,
    height: 58,
    labelSize: 24,
    labelBold: true,
    labelColors: "#382b25",
    child: [{ ...redDot, var: "imgRp", x: 112, y: -10 }],
  },
]) {}
