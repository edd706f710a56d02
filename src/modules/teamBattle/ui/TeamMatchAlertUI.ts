/*
 * Lays out the dialog shown while a team is being matched: three seats, a line of state text and a
 * cancel button. No close button is laid out here, unlike in the other team dialogs.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, dialogFrame, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompHead } from "../../widgets/CompHead";
import { teamText } from "./teamParts";

/**
 * The empty seats have no var and stay as they are; head1 to head3 are placed at the same x and y
 * to cover them.
 */
const seat = { type: "Image", skin: "team/img_zudui_kongwei.png", y: 110, width: 112, height: 112 } as const;

export class TeamMatchAlertUI extends layout(BaseDialog, { width: 560, height: 430 }, [
  { ...dialogFrame, width: 560, height: 430 },
  { ...dialogTitle, text: "队伍匹配", x: 80, width: 400 },
  { ...seat, x: 72 },
  { ...seat, x: 224 },
  { ...seat, x: 376 },
  { type: CompHead, var: "head1", x: 72, y: 110 },
  { type: CompHead, var: "head2", x: 224, y: 110 },
  { type: CompHead, var: "head3", x: 376, y: 110 },
  { ...teamText, var: "stateTxt", y: 248, width: 560, align: "center", fontSize: 26, color: "#ffffff" },
  { ...cinnabarButton, var: "btnStop", label: "取消匹配", x: 180, y: 318 },
]) {}
