/*
 * Lays out the hint dialog, a framed box around one block of HTML.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * KunLunTipAlert sets the style of tipHtml once and its content at each opening. The block is 75
 * high and nearly centred across, with 28 of 581 free on the left.
 */
export class KunLunTipAlertUI extends layout(BaseDialog, { width: 661, height: 350 }, [
  { ...dialogFrame, width: 661, height: 350 },
  { ...dialogTitle, text: "温馨提示", langCode: 601001, x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  {
    type: "Image",
    var: "HlMLImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 40,
    y: 96,
    width: 581,
    height: 216,
    child: [{ type: "HTMLDivElement", var: "tipHtml", x: 28, y: 60, width: 524, height: 75, mouseEnabled: false }],
  },
  { ...dialogHint, text: "点击空白处退出", langCode: 601002, x: 130, y: 366, width: 400 },
]) {}
