/*
 * Lays out the dialog of activation rewards: a frame with title and close button around a claim
 * list. The closing hint sits at y 655, just below the frame's height of 640, over the area it
 * speaks of.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ClaimList } from "../../widgets/ClaimList";

export class ElevenWarehouseRewardAlertUI extends layout(BaseDialog, { width: 640, height: 640 }, [
  { ...dialogFrame, width: 640, height: 640 },
  { ...dialogTitle, text: "激活奖励", langCode: 372001, x: 120, width: 400 },
  { ...dialogClose, var: "quitBtn", x: 594, y: -12 },
  { type: ClaimList, var: "list", x: 24, y: 92, width: 592, height: 516 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 372002, x: 120, y: 655, width: 400 },
]) {}
