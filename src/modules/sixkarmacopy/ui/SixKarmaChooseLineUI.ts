/*
 * Lays out the dialog for choosing a line: the map's name above a list with one SixKarmaLineItem
 * to a row. The frame ends at 440 and the hint stands at 456, so it lies outside the dialog's own
 * height.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { SixKarmaLineItem } from "../SixKarmaLineItem";
import { note } from "./pathParts";

export class SixKarmaChooseLineUI extends layout(BaseDialog, { width: 560, height: 440 }, [
  { ...dialogFrame, width: 560, height: 440 },
  { ...dialogTitle, text: "选择分线", x: 130, width: 300 },
  { ...dialogClose, x: 514, y: -12 },
  { ...note, var: "txtMap", x: 40, y: 80, width: 480, align: "center", fontSize: 24, color: "#ffd592" },
  { type: "List", var: "list", x: 40, y: 124, width: 480, height: 270, repeatX: 1, spaceY: 10, cell: SixKarmaLineItem },
  { ...dialogHint, x: 130, y: 456, width: 300 },
]) {}
