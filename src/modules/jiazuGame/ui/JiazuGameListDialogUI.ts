import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { label, nobody } from "../../jiazu/ui/guildParts";

/** A list below a title; the dialogs bring their rows. */
export class JiazuGameListDialogUI extends layout(BaseDialog, { width: 700, height: 860 }, [
  { ...dialogFrame, width: 700, height: 860 },
  { ...dialogTitle, x: 150, width: 400 },
  { ...dialogClose, x: 654, y: -12 },
  { ...label, var: "aboutTxt", x: 30, y: 104, width: 640, align: "center", fontSize: 22 },
  { type: "List", var: "list", x: 30, y: 146, width: 640, height: 670, repeatX: 1, spaceY: 4, vScrollBarSkin: "" },
  { type: "Box", var: "emptyBox", x: 150, y: 330, width: 400, height: 190, child: nobody("暂无记录") },
  { ...dialogHint, text: "点击空白区域关闭", x: 150, y: 880, width: 400 },
]) {}
