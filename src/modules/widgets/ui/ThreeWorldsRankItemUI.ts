/*
 * Lays out one row of a ranking in two states that share the same space: a box with name and value
 * for a taken place, and a text for a vacant one, which starts hidden. Both end at 624 (390 + 234
 * and 116 + 508), so a screen should show one and hide the other.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * Spread first, so that entries can replace its size and colour.
 */
const text = { type: "Text", height: 40, valign: "middle", fontSize: 26, color: "#ffffff" } as const;

/** A place in a ranking; rankings of sprints and of team copies fill it with what they rank by. */
export class ThreeWorldsRankItemUI extends layout(ItemRender, { width: 644, height: 106 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 644,
    height: 102,
  },
  { type: "Image", var: "rankImg", skin: "common/icon_paihang_No1.png", x: 20, y: 13, width: 76, height: 76 },
  { ...text, var: "rankTxt", x: 20, y: 31, width: 76, align: "center", fontSize: 32, bold: true, color: "#ffd592" },
  {
    type: "Box",
    var: "havePlayerBox",
    child: [
      { ...text, var: "nameTxt", text: "S123.玩家名六个字", langCode: 1045001, x: 116, y: 31, width: 270 },
      { ...text, var: "damageTxt", x: 390, y: 31, width: 234, align: "center", color: "#ffd592" },
    ],
  },
  {
    ...text,
    var: "notplaylisttxt",
    text: "虚位以待···",
    langCode: 1045002,
    x: 116,
    y: 31,
    width: 508,
    align: "center",
    color: "#b8bfc9",
    visible: false,
  },
]) {}
