/*
 * Lays out a dialog of 680 by 940: eleven rune places on a plate, and below them a panel for the
 * icon, name and attributes of one rune. Only the places are computed; the rest is fixed.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { RuneViewPit } from "../RuneViewPit";
import { placeOfSlot } from "./places";

const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;

export class RuneViewDialogUI extends layout(BaseDialog, { width: 680, height: 940 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "灵宝", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Image", skin: "fuwen/img_fuwen_pan.png", x: 56, y: 94, width: 568, height: 568 },
  ...SLOTS.map((slot) => {
    const { x, y } = placeOfSlot(slot);
    // The shift moves the ring's centre from (360, 420) to (340, 378), the middle of the plate.
    // Slot 1 comes from placeOfSlot() as (310, 154) and lands at (290, 112).
    return { type: RuneViewPit, var: `runeItem_${slot}`, x: x - 20, y: y - 42 } as const;
  }),
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 690,
    width: 620,
    height: 220,
  },
  { type: "Image", var: "iconImg", x: 60, y: 740, width: 110, height: 110 },
  { type: "Text", var: "txtRuneName", x: 190, y: 716, width: 430, align: "center", fontSize: 28, bold: true },
  { type: "HTMLDivElement", var: "htmlAttr", x: 190, y: 770, width: 430, height: 110, mouseEnabled: false },
  { ...dialogHint, x: 140, bottom: -44, width: 400 },
]) {}
