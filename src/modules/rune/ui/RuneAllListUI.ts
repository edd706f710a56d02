/*
 * Lays out one floor's row: a heading, a state text on the right and five item places.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Gives the names rune0 to rune4 and the x positions 24, 140, 256, 372 and 488. The constant type
 * keeps the names known to the compiler.
 */
const PLACES = [0, 1, 2, 3, 4] as const;

/** The runes that one floor unlocks. */
export class RuneAllListUI extends layout(ItemRender<number>, { width: 608, height: 196 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 608,
    height: 188,
  },
  { type: "Text", var: "layerTxt", x: 20, y: 10, fontSize: 24, bold: true, color: "#ffd592" },
  { type: "Text", var: "stateTxt", x: 308, y: 12, width: 280, align: "right", fontSize: 20 },
  ...PLACES.map((i) => ({ type: BaseItem, var: `rune${i}`, x: 24 + i * 116, y: 46 }) as const),
]) {}
