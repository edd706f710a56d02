import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "./dialogParts";

export class RuleDialogUI extends layout(BaseDialog, { width: 640, height: 860 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  {
    type: "Panel",
    var: "contentPanel",
    x: 44,
    y: 100,
    width: 552,
    height: 720,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "contentTxt", width: 552, mouseThrough: true }],
  },
  { ...dialogHint, x: 120, width: 400 },
]) {}
