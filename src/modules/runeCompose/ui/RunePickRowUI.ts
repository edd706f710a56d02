/*
 * Lays out one row of a rune picker, an item with its name and place; its width is that of addList
 * in the forging screen.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";

/**
 * The ground is 6 shorter than the row, which leaves the gap between neighbouring rows.
 */
export class RunePickRowUI extends layout(ItemRender<ItemRecord>, { width: 440, height: 110, mouseEnabled: true }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 440, height: 104 },
  { type: BaseItem, var: "item", x: 14, y: 12, scaleX: 0.8, scaleY: 0.8 },
  { type: "Text", var: "nameTxt", x: 116, y: 22, fontSize: 26, bold: true },
  { type: "Text", var: "placeTxt", x: 116, y: 62, fontSize: 20, color: "#b8bfc9" },
]) {}
