/*
 * Lays out the dialog for an exchange: four reward slots 110 apart, the cost with its icon, a
 * button and a line of warning. `tipTxt` and `btnBuy` occupy the same area, so whoever fills the
 * dialog should show one of them at a time. The parts with a `var` are the ones reached from code;
 * the rest is fixed decoration.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

const text = { type: "Text", height: 34, valign: "middle", align: "center", fontSize: 24, color: "#b8bfc9" } as const;

export class CarnivalWuBuyAlertUI extends layout(BaseDialog, { width: 668, height: 460 }, [
  { ...dialogFrame, width: 668, height: 460 },
  { ...dialogTitle, x: 134, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...text, text: "兑换可得", x: 134, y: 100, width: 400 },
  { type: BaseItem, var: "reward1", x: 120, y: 150 },
  { type: BaseItem, var: "reward2", x: 230, y: 150 },
  { type: BaseItem, var: "reward3", x: 340, y: 150 },
  { type: BaseItem, var: "reward4", x: 450, y: 150 },
  { ...text, var: "tipTxt", text: "兑换上一档奖励解锁", x: 134, y: 350, width: 400, color: "#ef432c" },
  { ...goldButton, var: "btnBuy", x: 224, y: 330, width: 220 },
  { type: "Image", var: "costImg", x: 262, y: 290, width: 36, height: 36 },
  { ...text, var: "costTxt", x: 302, y: 290, width: 160, align: "left" },
  { ...dialogHint, x: 134, y: 474, width: 400 },
]) {}
