import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/** A question in a few lines. */
export class CommonTxtAlertUI extends layout(BaseDialog, { width: 598, height: 400 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  { type: "HTMLDivElement", var: "contentTxt", x: 49, y: 92, width: 500, height: 190, mouseEnabled: false },
  { ...jadeButton, var: "cancelBtn", label: "取消", x: 74, y: 298 },
  { ...goldButton, var: "okBtn", label: "确定", x: 324, y: 298 },
  { ...dialogHint, x: 99, bottom: -44, width: 400 },
]) {}
