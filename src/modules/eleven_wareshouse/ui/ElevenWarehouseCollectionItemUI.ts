/*
 * Lays out one cell of the collection: a pedestal, the picture, a grade, five stars and a locked
 * label. The label is a Text in spite of its name stateImg, and it fills the same strip at y 250
 * as the stars, so the renderer has to choose which of them shows.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { CollectionCell } from "../ElevenWarehouseCollectionItem";

const whole = { width: 222, height: 290 } as const;
const star = { type: "Image", skin: "common/img_common_xingxing.png", y: 250, width: 30, height: 30 } as const;
/**
 * Five stars start at 31, 64, 97, 130 and 163, so the row ends at 193 and sits about centred in
 * the width of 222.
 */
const [FIRST, STEP] = [31, 33];

/** A collectible on its pedestal. */
export class ElevenWarehouseCollectionItemUI extends layout(ItemRender<CollectionCell>, whole, [
  { type: "Image", skin: "elevenWarehouse/img_zhanwei.png", ...whole },
  { type: "Image", var: "frameImg", skin: "elevenWarehouse/img_zhanwei_guang.png", ...whole },
  { type: "Image", var: "icon", x: 31, y: 26, width: 160, height: 220, mouseEnabled: true },
  { type: "Image", var: "gradeImg", x: 10, y: 10, width: 82, height: 40 },
  { ...star, var: "star1", x: FIRST },
  { ...star, var: "star2", x: FIRST + STEP },
  { ...star, var: "star3", x: FIRST + STEP * 2 },
  { ...star, var: "star4", x: FIRST + STEP * 3 },
  { ...star, var: "star5", x: FIRST + STEP * 4 },
  {
    type: "Text",
    var: "stateImg",
    text: "未解锁",
    langCode: 368001,
    y: 250,
    width: 222,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#b8bfc9",
    stroke: 3,
    strokeColor: "#14100c",
  },
  { ...redDot, var: "dotImg", x: 190, y: 4 },
]) {}
