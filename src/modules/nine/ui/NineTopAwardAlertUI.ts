/*
 * Lays out the dialog of top rewards as five equal rows, one for each tier.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NineTopAwardItem } from "../NineTopAwardItem";

/**
 * With x 58 a row of 548 stands about in the middle of 663.
 */
const row = { type: NineTopAwardItem, x: 58 } as const;

/**
 * Rows are 96 high and 102 apart; the last ends at 600, inside the frame of 640.
 */
export class NineTopAwardAlertUI extends layout(BaseDialog, { width: 663, height: 640 }, [
  { ...dialogFrame, width: 663, height: 640 },
  { ...dialogTitle, text: "登顶奖励", x: 131, width: 400 },
  { ...dialogClose, x: 617, y: -12 },
  { ...row, var: "rankItem0", y: 96 },
  { ...row, var: "rankItem1", y: 198 },
  { ...row, var: "rankItem2", y: 300 },
  { ...row, var: "rankItem3", y: 402 },
  { ...row, var: "rankItem4", y: 504 },
  { ...dialogHint, text: "点击空白处退出", x: 131, y: 660, width: 400 },
]) {}
