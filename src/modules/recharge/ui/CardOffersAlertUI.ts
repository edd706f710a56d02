/*
 * Lays out the dialog that offers two privileges, one row with a button for each, built by the
 * same helper.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The type parameter keeps the literal name, so the buttons are typed as cardBtn and supremeBtn. A
 * row is 124 high: the first ends at 228, the second starts at 244.
 */
const row = <N extends "card" | "supreme">(name: N, y: number, label: string, about: string) =>
  [
    { type: "Image", skin: "common/img_claim_row.png", x: 30, y, width: 600, height: 124 },
    { type: "Text", text: label, x: 60, y: y + 24, fontSize: 28, bold: true, color: "#ffd592" },
    { type: "Text", text: about, x: 60, y: y + 70, width: 340, fontSize: 20, color: "#b8bfc9" },
    { ...goldButton, var: `${name}Btn`, x: 424, y: y + 26, width: 186, height: 70, labelSize: 26 },
  ] as const;

export class CardOffersAlertUI extends layout(BaseDialog, { width: 660, height: 420 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "特权激活", x: 120, width: 420 },
  { ...dialogClose, x: 614, y: -12 },
  ...row("card", 104, "月卡", "三十天每日领取元宝，收益提升"),
  ...row("supreme", 244, "至尊特权", "自动挑战首领，更多次数与加成"),
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
