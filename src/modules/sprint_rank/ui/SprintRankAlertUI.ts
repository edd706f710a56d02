/*
 * Lays out the dialog with the whole list of a sprint: a row of column heads, the box for the
 * list, and the player's own line below it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Two of these share the bottom line: the rank from 50 to 360, the other value from 360 to 670.
 * The list box ends at 846, so y 860 clears it.
 */
const own = { ...text, y: 860, width: 310, fontSize: 24, bold: true, color: "#ffd592" } as const;

export class SprintRankAlertUI extends layout(BaseDialog, { width: 720, height: 920 }, [
  { ...dialogFrame, width: 720, height: 920 },
  { ...dialogTitle, x: 110, width: 500 },
  { ...dialogClose, x: 660, y: -12 },
  { ...text, text: "排名", x: 54, y: 92, width: 84, align: "center" },
  { ...text, text: "玩家", x: 154, y: 92 },
  { ...text, var: "awardTxt", x: 430, y: 92, width: 234, align: "center" },
  { type: "Box", var: "listBox", x: 38, y: 130, width: 644, height: 716 },
  { ...own, var: "myRankTxt", x: 50 },
  { ...own, var: "myDamageTxt", x: 360, align: "right" },
  { ...dialogHint, x: 160, y: 934, width: 400 },
]) {}
