/*
 * Lays out the dialog that shows what composing has made. Title, greeting and hint carry a
 * langCode beside their Chinese text.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { GainRow } from "../GainRow";

/**
 * The row of gains is 520 wide from x 20, which leaves equal margins in the 560 of the dialog.
 */
export class ComposeSuccessAlertUI extends layout(BaseDialog, { width: 560, height: 360 }, [
  { ...dialogFrame, width: 560, height: 360 },
  { ...dialogTitle, var: "dialogName", text: "合成成功", langCode: 298002, x: 80, width: 400 },
  { ...dialogClose, x: 514, y: -12 },
  {
    type: "Text",
    text: "恭喜您获得",
    langCode: 298001,
    y: 108,
    width: 560,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { type: GainRow, var: "gains", x: 20, y: 176, width: 520 },
  { ...dialogHint, text: "点击空白处退出", langCode: 298003, x: 80, y: 380, width: 400 },
]) {}
