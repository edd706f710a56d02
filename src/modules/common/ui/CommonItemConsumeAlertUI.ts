/*
 * Lays out a confirmation dialog that shows a message and one item above a cancel and an OK
 * button.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "./dialogParts";

/**
 * Keys after a spread override those of the shared part. The message ends at y 176 and the item
 * starts at 196, so text more than 20 pixels taller would run into it. The hint at 470 lies below
 * the frame.
 */
export class CommonItemConsumeAlertUI extends layout(BaseDialog, { width: 668, height: 448 }, [
  { ...dialogFrame, width: 668, height: 448 },
  {
    type: "Image",
    var: "borderImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 40,
    y: 96,
    width: 588,
    height: 228,
  },
  { ...dialogTitle, text: "提示", langCode: 262003, x: 134, width: 400 },
  { ...dialogClose, x: 622, y: -12 },
  { type: "HTMLDivElement", var: "contentTxt", x: 71, y: 116, width: 525, height: 60, mouseEnabled: false },
  { type: BaseItem, var: "item", x: 284, y: 196 },
  { ...jadeButton, var: "cancelBtn", x: 110, y: 346, label: "取消", langCode: 262002 },
  { ...goldButton, var: "okBtn", x: 358, y: 346, label: "确定", langCode: 262001, guideCompId: 998 },
  { ...dialogHint, text: "点击空白处退出", langCode: 262004, x: 134, y: 470, width: 400 },
]) {}
