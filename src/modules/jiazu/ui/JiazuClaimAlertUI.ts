/*
 * Lays out a dialog with a list of rewards to claim, whose title and explaining line are left
 * empty for its user to fill. The list reaches down to 866, but the hidden `moreBtn` begins at
 * 796, so the list needs to be shortened by at least 70 wherever that button is shown.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ClaimList } from "../../widgets/ClaimList";
import { label } from "./guildParts";

export class JiazuClaimAlertUI extends layout(BaseDialog, { width: 670, height: 900 }, [
  { ...dialogFrame, width: 670, height: 900 },
  { ...dialogTitle, x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...label, var: "aboutTxt", x: 35, y: 100, width: 600, align: "center", fontSize: 22 },
  { type: ClaimList, var: "list", x: 40, y: 142, width: 590, height: 724 },
  { ...jadeButton, var: "moreBtn", x: 235, y: 796, visible: false },
  { ...dialogHint, text: "点击空白区域关闭", x: 135, y: 920, width: 400 },
]) {}
