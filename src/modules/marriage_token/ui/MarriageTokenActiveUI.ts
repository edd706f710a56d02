/*
 * Lays out the activation dialog: picture, reward box, cost and button from top to bottom. The
 * shared parts are spread first and the fields after them win.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { plateText } from "../../ride/ui/pageParts";

/**
 * From 60 with a width of 520, a line is centred in the dialog of 640.
 */
const line = { ...plateText, x: 60, width: 520, height: 40, fontSize: 24 } as const;

/**
 * The cost starts at 280 and the half-price note at 380, so a cost text wider than 100 would run
 * into the note. The closing hint at 882 lies below the frame, which ends at 860.
 */
export class MarriageTokenActiveUI extends layout(BaseDialog, { width: 640, height: 860 }, [
  { ...dialogFrame, width: 640, height: 860 },
  { ...dialogTitle, x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", var: "pictureImg", x: 40, y: 90, width: 560, height: 320 },
  { ...line, text: "立得已达等级的全部金令奖励", y: 424, color: "#ffd592" },
  { type: "Box", var: "boxList", x: 52, y: 474, width: 536, height: 212 },
  { type: "Image", var: "iconCost", x: 230, y: 700, width: 44, height: 44 },
  { ...line, var: "txtCost", x: 280, y: 702, width: 200, align: "left", fontSize: 28 },
  { ...line, var: "txtHalf", text: "伴侣已激活，半价同享", x: 380, y: 702, width: 230, fontSize: 20, color: "#2be45c" },
  { ...goldButton, var: "btnActive", x: 220, y: 758, label: "激活" },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 882, width: 400 },
]) {}
