/*
 * Lays out the dialog for a packet of one's own: two labelled values, the held count and a button.
 * RedBagDialog fills the values on opening.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const row = { type: "Text", height: 44, valign: "middle", fontSize: 28 } as const;
/**
 * Lets a label and its value share height and middle line, so an equal y lines them up.
 */
const label = { ...row, x: 130, width: 120, color: "#b8bfc9" } as const;

/**
 * heldTxt sets its own size after the spread, so 22 wins over 28. The hint at 462 lies below the
 * frame, which ends at 440.
 */
export class RedBagDialogUI extends layout(BaseDialog, { width: 560, height: 440 }, [
  { ...dialogFrame, width: 560, height: 440 },
  { ...dialogTitle, text: "个人红包", x: 80, width: 400 },
  { ...dialogClose, x: 514, y: -12 },
  { ...label, text: "金额:", y: 112 },
  { type: "Image", var: "coinImg", x: 240, y: 112, width: 44, height: 44 },
  { ...row, var: "amountTxt", x: 292, y: 112, width: 180, color: "#ffd592" },
  { ...label, text: "数量:", y: 172 },
  { ...row, var: "countTxt", x: 246, y: 172, width: 200, color: "#ffffff" },
  { ...row, var: "heldTxt", y: 236, width: 560, align: "center", fontSize: 22, color: "#b8bfc9" },
  { ...goldButton, var: "sureBtn", label: "确定发送", x: 170, y: 318, width: 220 },
  { ...dialogHint, text: "点击空白区域关闭", x: 80, y: 462, width: 400 },
]) {}
