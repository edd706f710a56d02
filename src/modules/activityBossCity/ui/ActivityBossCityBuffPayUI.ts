/*
 * Lays out the dialog that lists pomo_pay rows, with their summed bonus beneath. Nodes with a var
 * become members that the code filling the dialog reaches by that name.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { CustomList } from "../../widgets/CustomList";
import { frame, gain, ground, strong, text } from "./buffParts";

/**
 * The ground stands first so that icon and texts lie on it, and its height has to match the 124 of
 * the row.
 */
export class BuffPayItemUI extends layout(ItemRender<RowOf<"pomo_pay">>, { width: 600, height: 124 }, [
  ground(124),
  { type: "Image", var: "funcIcon", x: 24, y: 14, width: 96, height: 96 },
  { ...strong, var: "txtFuncName", x: 150, y: 28, width: 250 },
  { ...text, text: "伤害加成", x: 150, y: 68 },
  { ...gain, var: "txtAddValue", x: 250, y: 66, width: 120 },
  { ...text, var: "txtStatus", x: 420, y: 48, width: 150, align: "center" },
]) {}

/**
 * The list shows three rows: 3 × 124 + 2 × 10 = 392, its height.
 */
export class ActivityBossCityBuffPayUI extends layout(BaseDialog, { width: 660, height: 690 }, [
  ...frame("特权加成"),
  { type: "HTMLDivElement", var: "txtDesc", x: 30, y: 96, width: 600, height: 40 },
  { type: CustomList<RowOf<"pomo_pay">>, var: "list", x: 30, y: 146, width: 600, height: 392, spaceY: 10 },
  { ...text, text: "特权总加成", x: 190, y: 586, width: 150, align: "right", fontSize: 24 },
  { ...gain, var: "txtBuffValue", x: 356, y: 582, fontSize: 30 },
]) {}
