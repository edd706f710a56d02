/*
 * Lays out a single chest and the bar that holds the chests, the score and the purchase button.
 * The subclasses in PassportBar.ts fill both.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";

/**
 * Shared by the chest's caption and the score; each adds its own place and colour.
 */
const text = { type: "Text", align: "center", fontSize: 20, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

/** The reward for so many finished tasks. */
export class PassportChestUI extends layout(ItemRender<RowOf<"operation_bible">>, { width: 100, height: 108 }, [
  { type: "Image", var: "chestImg", x: 12, y: 2, width: 76, height: 76 },
  { ...text, var: "needTxt", y: 80, width: 100, color: "#ffffff" },
  { ...redDot, var: "dot", x: 70, y: 0 },
]) {}

/**
 * Three chests take 3 × 100 + 2 × 10 = 320 of the list's 340. The list names no cell here, so
 * PassportBar has to set one before filling it.
 */
export class PassportBarUI extends layout(BaseView, { width: 660, height: 112 }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "30,30,30,30", width: 660, height: 112 },
  { type: "List", var: "chests", x: 14, y: 2, width: 340, height: 108, repeatX: 3, spaceX: 10 },
  { ...text, var: "scoreTxt", x: 344, y: 44, width: 106, color: "#ffd592" },
  { ...goldButton, var: "buyBtn", x: 452, y: 19, label: "激活宝典" },
]) {}
