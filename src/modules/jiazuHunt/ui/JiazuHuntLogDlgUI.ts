/*
 * Lays out the dialog for the hunt's records, with a list and a notice for when there are none.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { nobody } from "../../jiazu/ui/guildParts";
import { RecordLines } from "../../widgets/RecordLines";

/**
 * goEmpty, at y 300 to 490, lies inside the list's area of 104 to 754, so it has to be hidden once
 * there are records.
 */
export class JiazuHuntLogDlgUI extends layout(BaseDialog, { width: 640, height: 800 }, [
  { ...dialogFrame, width: 640, height: 800 },
  { ...dialogTitle, text: "围猎记录", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: RecordLines, var: "listLog", x: 42, y: 104, width: 555, height: 650 },
  { type: "Box", var: "goEmpty", x: 120, y: 300, width: 400, height: 190, child: nobody("暂无围猎记录") },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 820, width: 400 },
]) {}
