/*
 * Lays out a dialog with two columns, bosses on the left and players of the scene on the right.
 * The boxes, 316 and 256 wide, match the widths of BossListItemUI and PlayerListItemUI, so a
 * change of either row must be repeated here.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const heading = { type: "Text", y: 88, height: 34, valign: "middle", fontSize: 24, color: "#ffd592" } as const;

export class SceneListsUI extends layout(BaseDialog, { width: 660, height: 640 }, [
  { ...dialogFrame, width: 660, height: 640 },
  { ...dialogTitle, x: 130, width: 400 },
  { ...dialogClose, x: 616, y: -12 },
  { ...heading, text: "首领", x: 36, width: 316 },
  { ...heading, text: "场中玩家", x: 368, width: 256 },
  { type: "Box", var: "bossBox", x: 32, y: 128, width: 316, height: 480 },
  { type: "Box", var: "playerBox", x: 364, y: 128, width: 256, height: 480 },
  {
    type: "Text",
    var: "emptyTxt",
    text: "暂无其他玩家",
    x: 364,
    y: 320,
    width: 256,
    align: "center",
    fontSize: 22,
    color: "#8795a3",
  },
  { ...dialogHint, y: 656, x: 130, width: 400 },
]) {}
