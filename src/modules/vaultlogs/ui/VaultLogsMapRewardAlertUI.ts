/*
 * Lays out the dialog for a chapter's reward: the chapter's name, a wrapped text, one row of items
 * and a line on their state. It has no claim button, only the close button of the frame.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * 37 on both sides and 600 between make up the dialog's 674.
 */
const text = { type: "Text", x: 37, width: 600, align: "center", fontSize: 24, color: "#b8bfc9" } as const;

export class VaultLogsMapRewardAlertUI extends layout(BaseDialog, { width: 674, height: 508 }, [
  { ...dialogFrame, width: 674, height: 508 },
  { ...dialogTitle, text: "章节奖励", langCode: 1070001, x: 107, width: 460 },
  { ...dialogClose, x: 628, y: -12 },
  { ...text, var: "txt_chapid", y: 112, fontSize: 30, color: "#ffd592", bold: true },
  { ...text, var: "txt_stories", y: 168, height: 90, wordWrap: true, leading: 8 },
  { type: "List", var: "list_reward", x: 37, y: 272, width: 600, height: 104, repeatY: 1, spaceX: 20, cell: BaseItem },
  { ...text, var: "txt_tishi", y: 412, color: "#2be45c" },
  { ...dialogHint, x: 137, y: 524, width: 400 },
]) {}
