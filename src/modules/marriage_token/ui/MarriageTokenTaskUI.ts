/*
 * Lays out the task dialog. The list box is as wide as a task row, with 29 left on both sides, and
 * the tab strip's x is provisional until the window centres it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPageTabList } from "../../widgets/CompPageTabList";

export class MarriageTokenTaskUI extends layout(BaseDialog, { width: 720, height: 720 }, [
  { ...dialogFrame, width: 720, height: 720 },
  { ...dialogTitle, text: "金令任务", x: 160, width: 400 },
  { ...dialogClose, x: 660, y: -12 },
  { type: CompPageTabList, var: "compPageTab", x: 120, y: 92 },
  { type: "Box", var: "boxList", x: 29, y: 168, width: 662, height: 520 },
  { ...dialogHint, text: "点击空白区域关闭", x: 160, y: 742, width: 400 },
]) {}
