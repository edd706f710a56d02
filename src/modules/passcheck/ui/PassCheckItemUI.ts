/*
 * Lays out one row of the battle pass list, with the goal at the left and two reward slots at the
 * right, and exports the measures that the panel needs to align its headings.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

export const [WIDTH, HEIGHT] = [660, 124];
/**
 * The x of each reward column within the row; the panel adds its own margin to them.
 */
export const [NORMAL, EXTRA] = [296, 486];
const text = { type: "Text", x: 26, width: 240, height: 34, valign: "middle" } as const;
/**
 * Stands beneath the reward slots, which come later in the layout, so it can be seen only where no
 * slot covers it.
 */
const none = {
  type: "Text",
  y: 50,
  width: 100,
  align: "center",
  text: "无奖励",
  fontSize: 20,
  color: "#8a97a0",
} as const;

/** A level of a battle pass: the award for everybody, and the one that the gold token brings. */
export class PassCheckItemUI extends layout(ItemRender<RowOf<"pass_level">>, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
  {
    type: "Image",
    var: "imgBgDark",
    skin: "common/img_claim_ready.png",
    sizeGrid: "24,24,24,24",
    width: WIDTH,
    height: HEIGHT,
  },
  { ...text, var: "goalTxt", y: 28, fontSize: 26, bold: true, color: "#ffe9b8" },
  { ...text, var: "progressTxt", y: 64, fontSize: 22, color: "#b8bfc9" },
  { ...none, x: NORMAL },
  { ...none, x: EXTRA },
  { type: BaseItem, var: "reward1", x: NORMAL, y: 12 },
  { type: BaseItem, var: "reward2", x: EXTRA, y: 12 },
  { type: "Image", var: "btnAlpha", x: NORMAL, width: WIDTH - NORMAL, height: HEIGHT, mouseEnabled: true },
]) {}
