/*
 * Lays out the dialog that sets two players side by side, with their names over a list box.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The names stand over the columns of ComparisonRowUI: the list starts at 30 and its values at 10
 * and 370, which gives 40 and 400 here.
 */
const name = { type: "Text", y: 92, width: 200, align: "center", fontSize: 26, bold: true } as const;

export class ComparisonAlertUI extends layout(BaseDialog, { width: 640, height: 620 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, var: "txtTitle", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { ...name, var: "ownTxt", x: 40, color: "#2be45c" },
  { ...name, var: "otherTxt", x: 400, color: "#ffd592" },
  { type: "Box", var: "listBox", x: 30, y: 140, width: 580, height: 450 },
  { ...dialogHint, x: 120, bottom: -44, width: 400 },
]) {}
