/*
 * Lays out the dialog for a new level from shared dialog parts, with a fixed sentence, two item
 * slots and one button. What has a var can be reached as a field, and the code on top fills it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NamedItem } from "../../item/NamedItem";

/**
 * The hint at y 492 lies below the height of 470, so it stands under the frame and not in it.
 */
export class ExerciseAlertUI extends layout(BaseDialog, { width: 572, height: 470 }, [
  { ...dialogFrame, width: 572, height: 470 },
  { ...dialogTitle, text: "道行提升奖励", x: 86, width: 400 },
  { ...dialogClose, x: 526, y: -12 },
  {
    type: "Text",
    text: "恭喜仙友道行提升，获得以下奖励。",
    x: 36,
    y: 112,
    width: 500,
    align: "center",
    fontSize: 24,
    color: "#fff3d6",
  },
  { type: NamedItem, var: "item1", x: 156, y: 176 },
  { type: NamedItem, var: "item2", x: 316, y: 176 },
  { ...goldButton, var: "okBtn", label: "确定", x: 186, y: 356 },
  { ...dialogHint, text: "点击空白处退出", x: 86, y: 492, width: 400 },
]) {}
