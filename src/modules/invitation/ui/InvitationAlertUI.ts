/*
 * Describes the invitation dialog as a list of parts, without behaviour of its own: three item
 * slots, the claims left, a line for the time and two buttons. The shared part is spread first in
 * each entry, so the keys written after it win.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#2be45c" } as const;

/**
 * Slots of 100 start 112 apart, which leaves 12 between them. Parts 403 wide at x 130 are centred,
 * since 130 + 403 + 130 is the width of 663.
 */
export class InvitationAlertUI extends layout(BaseDialog, { width: 663, height: 470 }, [
  { ...dialogFrame, width: 663, height: 470 },
  { ...dialogTitle, text: "邀请好友", x: 130, width: 403 },
  { ...dialogClose, x: 608, y: -12 },
  { type: BaseItem, var: "continueBase1", x: 170, y: 120 },
  { type: BaseItem, var: "continueBase2", x: 282, y: 120 },
  { type: BaseItem, var: "continueBase3", x: 394, y: 120 },
  { ...text, text: "剩余领取次数:", langCode: 509003, x: 210, y: 250 },
  { ...text, var: "StatementHTML", x: 366, y: 250, width: 100 },
  { ...text, var: "timeText", x: 130, y: 286, width: 403, align: "center" },
  { ...goldButton, var: "invitationBtn", label: "立即邀请", langCode: 509001, x: 90, y: 356, width: 220 },
  { ...jadeButton, var: "awardsBtn", label: "邀请奖励", x: 350, y: 356, width: 220 },
  { ...dialogHint, x: 130, y: 484, width: 403 },
]) {}
