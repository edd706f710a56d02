/*
 * Lays out the members dialog: three office cards on top, two tabs with a count beside them, an
 * empty box for the list, and buttons for post rights and applications.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { FactionLeaderItem } from "../FactionLeaderItem";
import { body } from "./parts";

/**
 * Shared by the three cards, which differ in x and var.
 */
const office = { type: FactionLeaderItem, y: 88 } as const;

/**
 * Cards are 196 wide and 206 apart, leaving gaps of 10; the last ends at 644, as far from the edge
 * as the first starts. listBox has no content here and is 620 wide, the width of both member row
 * layouts, so either kind of list fits.
 */
export class FactionMembersAlertUI extends layout(BaseDialog, { width: 680, height: 1060 }, [
  { ...dialogFrame, width: 680, height: 1060 },
  { ...dialogTitle, text: "成员", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { ...office, var: "office0", x: 36 },
  { ...office, var: "office1", x: 242 },
  { ...office, var: "office2", x: 448 },
  { ...pageTab, var: "membersBtn", label: "成员列表", x: 30, y: 350 },
  { ...pageTab, var: "manageBtn", label: "成员管理", x: 190, y: 350 },
  { ...body, var: "countTxt", x: 400, y: 362, width: 250, align: "right" },
  { type: "Box", var: "listBox", x: 30, y: 418, width: 620, height: 530 },
  { ...jadeButton, var: "rightsBtn", label: "职位权限", x: 120, y: 966 },
  { ...goldButton, var: "applicantsBtn", label: "入会申请", x: 360, y: 966 },
  { ...redDot, var: "applicantsRP", x: 542, y: 956 },
  { ...dialogHint, x: 140, y: 1076, width: 400 },
]) {}
