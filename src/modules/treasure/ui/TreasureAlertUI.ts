/*
 * Lays out the window of results: a list of the finds in five columns, and below it two buttons
 * for drawing again, each with the icon and text of its cost.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The y counts from the top of btnBox, not of the dialog: 400 + 82 puts the icon at 482.
 */
const cost = { type: "Image", width: 36, height: 36, y: 82 } as const;
/**
 * A text starts 42 right of its icon, 36 for the icon and 6 for the gap: 140 gives 182, and 420
 * gives 462.
 */
const costText = { type: "Text", y: 86, width: 120, height: 30, fontSize: 24, valign: "middle", bold: true } as const;

export class TreasureAlertUI extends layout(BaseDialog, { width: 680, height: 550 }, [
  { ...dialogFrame, width: 680, height: 550 },
  { ...dialogTitle, text: "寻宝所得", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  {
    type: "List",
    var: "list",
    x: 50,
    y: 92,
    width: 600,
    height: 280,
    repeatX: 5,
    spaceX: 20,
    spaceY: 20,
    cell: BaseItem,
  },
  {
    type: "Box",
    var: "btnBox",
    y: 400,
    width: 680,
    height: 130,
    child: [
      { ...goldButton, var: "tenBtn", x: 100 },
      { ...goldButton, var: "fiftyBtn", x: 380 },
      { ...cost, var: "costImg1", x: 140 },
      { ...costText, var: "costTxt1", x: 182 },
      { ...cost, var: "costImg2", x: 420 },
      { ...costText, var: "costTxt2", x: 462 },
    ],
  },
  { ...dialogHint, text: "点击空白处退出", x: 140, width: 400 },
]) {}
