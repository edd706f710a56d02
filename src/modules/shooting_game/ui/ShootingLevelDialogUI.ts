/*
 * Lays out the level dialog: how to play, the rewards, the best score, the tries left and the
 * start button. Texts and labels given here are starting values.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Shared by the plain texts below; fields written after the spread win, as the gold colour of the
 * reward heading does.
 */
const text = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;

export class ShootingLevelDialogUI extends layout(BaseDialog, { width: 620, height: 560 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  {
    ...text,
    text: "手指左右滑动，炮船随指而行；撞向更好的强化，赶在时限前击退首领。",
    x: 50,
    y: 100,
    width: 520,
    wordWrap: true,
    leading: 8,
  },
  { ...text, text: "可获得奖励", y: 196, width: 620, align: "center", bold: true, color: "#ffd592" },
  { type: "Box", var: "listReward", x: 40, y: 236, width: 540, height: 110 },
  { ...text, var: "scoreTxt", y: 376, width: 620, align: "center", color: "#ffffff" },
  { ...text, var: "timesTxt", y: 412, width: 620, align: "center" },
  { ...goldButton, var: "startBtn", label: "开始挑战", x: 210, y: 454 },
  { ...dialogHint, x: 110, bottom: -44, width: 400 },
]) {}
