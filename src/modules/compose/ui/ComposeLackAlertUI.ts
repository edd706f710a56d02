/*
 * Lays out the dialog that says which material is lacking and where to get it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * waysBox has no children here; it only reserves 560 by 130 pixels under the heading for what code
 * adds.
 */
export class ComposeLackAlertUI extends layout(BaseDialog, { width: 560, height: 380 }, [
  { ...dialogFrame, width: 560, height: 380 },
  { ...dialogTitle, text: "材料不足", x: 80, width: 400 },
  { ...dialogClose, x: 514, y: -12 },
  { type: "HTMLDivElement", var: "lackText", x: 40, y: 104, width: 480, height: 70 },
  { type: "Text", text: "获取途径", y: 178, width: 560, align: "center", fontSize: 24, color: "#ffd592" },
  { type: "Box", var: "waysBox", y: 216, width: 560, height: 130 },
  { ...dialogHint, x: 80, y: 400, width: 400 },
]) {}
