/*
 * Lays out the preview of prizes: one list, and below it two tabs for the one or two groups that a
 * caller may pass.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";

/**
 * The list ends at 92 + 606 = 698, 14 above the tabs; a higher one would run into them.
 */
export class ActivityItemRewardPreviewUI extends layout(BaseDialog, { width: 670, height: 787 }, [
  { ...dialogFrame, width: 670, height: 787 },
  { ...dialogTitle, text: "大奖预览", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { type: CustomList, var: "list", x: 40, y: 92, width: 590, height: 606 },
  { ...pageTab, var: "btnGroup1", x: 172, y: 712 },
  { ...pageTab, var: "btnGroup2", x: 345, y: 712 },
  { ...dialogHint, text: "点击空白区域关闭", x: 135, y: 806, width: 400 },
]) {}
