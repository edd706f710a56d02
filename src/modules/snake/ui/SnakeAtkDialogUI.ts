/*
 * Lays out the dialog of fight records: a frame, a title, a sunken panel and the scrolling lines
 * set about 20 pixels inside it. The closing hint begins at 528, which is 16 pixels below the
 * frame's height of 512.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { RecordLines } from "../../widgets/RecordLines";

export class SnakeAtkDialogUI extends layout(BaseDialog, { width: 669, height: 512 }, [
  { ...dialogFrame, width: 669, height: 512 },
  { ...dialogTitle, text: "战斗记录", langCode: 930001, x: 134, width: 400 },
  { ...dialogClose, x: 622, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 44,
    y: 92,
    width: 581,
    height: 380,
  },
  { type: RecordLines, var: "list", x: 63, y: 106, width: 542, height: 350 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 930002, x: 134, y: 528, width: 400 },
]) {}
