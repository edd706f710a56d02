/*
 * Lays out the treasure box dialog: a line about the box, up to five rewards, and below them a
 * text and the button to claim.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Rewards start hidden and without an x, because their number varies: whoever fills the dialog has
 * to place and show those it needs, or they would lie on each other.
 */
const item = { type: BaseItem, y: 160, visible: false } as const;

export class CollectionBoxDialogUI extends layout(BaseDialog, { width: 640, height: 440 }, [
  { ...dialogFrame, width: 640, height: 440 },
  { ...dialogTitle, text: "秘宝宝箱", x: 120, width: 400 },
  { ...dialogClose, var: "closBtn", x: 594, y: -12 },
  { type: "HTMLDivElement", var: "boxNum", x: 120, y: 108, width: 400, height: 36 },
  { ...item, var: "item1" },
  { ...item, var: "item2" },
  { ...item, var: "item3" },
  { ...item, var: "item4" },
  { ...item, var: "item5" },
  {
    type: "Text",
    var: "activeTex",
    text: "激活后可领取",
    x: 120,
    y: 284,
    width: 400,
    align: "center",
    fontSize: 26,
    color: "#2be45c",
  },
  { ...goldButton, var: "getBtn", label: "领取", x: 220, y: 330 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 462, width: 400 },
]) {}
