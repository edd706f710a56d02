/*
 * Lays out the preview dialog, with a heading above each of its two reward boxes. The lower
 * heading is left empty here and gets its text when the dialog opens.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { plateText } from "../../ride/ui/pageParts";

const heading = { ...plateText, x: 60, width: 600, height: 40, fontSize: 24, color: "#ffd592" } as const;

/**
 * The frame is narrower than the dialog and starts at 30. The boxes have the size of the lists put
 * into them, and 92 + 536 + 92 makes up the full 720.
 */
export class MarriageTokenPreviewUI extends layout(BaseDialog, { width: 720, height: 800 }, [
  { ...dialogFrame, x: 30, width: 660, height: 800 },
  { ...dialogTitle, text: "大奖预览", x: 160, width: 400 },
  { ...dialogClose, x: 644, y: -12 },
  { ...heading, text: "普通奖励", y: 88 },
  { type: "Box", var: "boxList1", x: 92, y: 134, width: 536, height: 212 },
  { ...heading, var: "extraTxt", y: 362 },
  { type: "Box", var: "boxList2", x: 92, y: 408, width: 536, height: 212 },
  { ...heading, var: "TipText", text: "还能获得大量绑钻，蓝钻等超多福利哦~", y: 636, fontSize: 22, color: "#b8bfc9" },
  { ...goldButton, var: "btnActive", x: 260, y: 696, label: "前往激活" },
  { ...dialogHint, text: "点击空白区域关闭", x: 160, y: 822, width: 400 },
]) {}
