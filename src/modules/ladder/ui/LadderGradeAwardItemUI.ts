/*
 * Lays out a row for one "tianti" record: grade icon and name on the left, six scaled item slots
 * on the right.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Slots step by 64 from 212 to 532. The ground is 128 high in a row of 134, which leaves 6 between
 * stacked rows.
 */
const slot = { type: BaseItem, y: 32, scaleX: 0.64, scaleY: 0.64 } as const;

export class LadderGradeAwardItemUI extends layout(ItemRender<RowOf<"tianti">>, { width: 600, height: 134 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 600, height: 128 },
  { type: "Image", var: "icon", x: 16, y: 16, width: 92, height: 92 },
  { type: "Text", var: "gradeTxt", x: 110, y: 50, width: 100, fontSize: 22, bold: true, color: "#ffd592" },
  { ...slot, var: "item1", x: 212 },
  { ...slot, var: "item2", x: 276 },
  { ...slot, var: "item3", x: 340 },
  { ...slot, var: "item4", x: 404 },
  { ...slot, var: "item5", x: 468 },
  { ...slot, var: "item6", x: 532 },
]) {}
