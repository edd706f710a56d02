/*
 * Lays out the dialog for automatic fights, with a single column of boss rows above a strip of
 * group buttons, inside the shared dialog frame.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { AiBossGroup } from "../AiBossGroup";
import { AiBossRow } from "../AiBossRow";

/**
 * The list ends at 92 + 721 = 813, above the buttons at 846. The hint at 958 lies below the
 * frame's 941.
 */
export class AiBossDialogUI extends layout(BaseDialog, { width: 720, height: 941 }, [
  { ...dialogFrame, x: 30, width: 660, height: 941 },
  { ...dialogTitle, text: "自动挂机", x: 160, width: 400 },
  { ...dialogClose, x: 644, y: -12 },
  { type: "List", var: "list", x: 80, y: 92, width: 559, height: 721, repeatX: 1, spaceY: 7, cell: AiBossRow },
  { type: "List", var: "btnList", x: 80, y: 846, width: 559, height: 50, spaceX: 4, cell: AiBossGroup },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 1193002, x: 160, y: 958, width: 400 },
]) {}
