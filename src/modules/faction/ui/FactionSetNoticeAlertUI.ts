/*
 * Lays out a dialog with a text field of several lines and buttons to cancel or confirm.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The title gets no text here, so whoever opens the dialog has to supply it. The field lies inside
 * its picture with margins of 16 at the sides and 12 above and below; no limit on length is set in
 * this entry.
 */
export class FactionSetNoticeAlertUI extends layout(BaseDialog, { width: 598, height: 420 }, [
  { ...dialogFrame, width: 598, height: 420 },
  { ...dialogTitle, x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 44,
    y: 92,
    width: 510,
    height: 196,
  },
  {
    type: "TextInput",
    var: "inputTxt",
    multiline: true,
    wordWrap: true,
    x: 60,
    y: 104,
    width: 478,
    height: 172,
    fontSize: 24,
    leading: 6,
    color: "#ffffff",
  },
  { ...jadeButton, var: "cancelBtn", label: "取消", x: 74, y: 310 },
  { ...goldButton, var: "okBtn", label: "确定", x: 324, y: 310 },
  { ...dialogHint, text: "点击空白处退出", x: 99, y: 436, width: 400 },
]) {}
