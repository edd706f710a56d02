/*
 * Lays out the pill's dialog: the item on top, four task rows, then the button and the text for
 * the highest level.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BornItem } from "../BornItem";

/**
 * The rows start at 232, 326, 420 and 514, so the last ends at 606, above the button at 632. The
 * frame is pinned to all four sides and follows the size of the dialog.
 */
export class BornAlertUI extends layout(BaseDialog, { width: 700, height: 730 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "转生丹", x: 150, width: 400 },
  { ...dialogClose, x: 654, y: -12 },
  { type: "Image", var: "propImg", x: 300, y: 88, width: 100, height: 100 },
  { type: "Text", var: "propTxt", y: 194, width: 700, align: "center", fontSize: 24, bold: true },
  ...([0, 1, 2, 3] as const).map((i) => ({ type: BornItem, var: `item_${i}`, x: 20, y: 232 + i * 94 }) as const),
  { ...goldButton, var: "btn", label: "使用", x: 250, y: 632 },
  {
    type: "Text",
    var: "maxTxt",
    text: "已达最高转生",
    y: 652,
    width: 700,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#2be45c",
  },
  { ...dialogHint, x: 150, bottom: -44, width: 400 },
]) {}
