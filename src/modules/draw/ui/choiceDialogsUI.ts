/*
 * Lays out two dialogs for choosing, one for a pool and one for a reward, and the row that shows a
 * pool in the first. Both dialogs have an empty listBox, to which the extending class adds its
 * list, and a button that confirms.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Takes no taps itself, so a tap on an item counts for the row beneath it. At a scale of 0.8 the
 * slots stand 100 apart.
 */
const slot = { type: BaseItem, y: 62, scaleX: 0.8, scaleY: 0.8, mouseEnabled: false } as const;

/** A pool and the best of what lies in it. */
export class DrawChangeItemUI extends layout(ItemRender<number>, { width: 560, height: 156 }, [
  { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 560, height: 152 },
  {
    type: "Text",
    var: "nameTxt",
    x: 24,
    y: 18,
    width: 400,
    fontSize: 28,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#14100c",
  },
  { ...slot, var: "item1", x: 24 },
  { ...slot, var: "item2", x: 124 },
  { ...slot, var: "item3", x: 224 },
  { ...slot, var: "item4", x: 324 },
  {
    type: "Image",
    var: "selectImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    width: 560,
    height: 152,
    visible: false,
  },
]) {}

/**
 * The list area is as wide as a DrawChangeItemUI row, 560, and at 560 high shows three whole rows
 * of 156.
 */
export class DrawChangeDialogUI extends layout(BaseDialog, { width: 640, height: 760 }, [
  { ...dialogFrame, width: 640, height: 760 },
  { ...dialogTitle, text: "时光穿越", x: 120, width: 400 },
  { type: "Box", var: "listBox", x: 40, y: 92, width: 560, height: 560 },
  { ...goldButton, var: "goBtn", label: "确定", x: 220, y: 664 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 780, width: 400 },
]) {}

/**
 * The list area has the same 556 by 480 that DrawUnitDialog gives its list; change the two
 * together.
 */
export class DrawUnitDialogUI extends layout(BaseDialog, { width: 640, height: 720 }, [
  { ...dialogFrame, width: 640, height: 720 },
  { ...dialogTitle, text: "自选奖励", x: 120, width: 400 },
  { ...dialogClose, var: "cloBtn", x: 594, y: -12 },
  {
    type: "Text",
    text: "选择想要的UP奖励",
    x: 120,
    y: 92,
    width: 400,
    align: "center",
    fontSize: 22,
    color: "#ffd592",
  },
  { type: "Box", var: "listBox", x: 42, y: 126, width: 556, height: 480 },
  { ...goldButton, var: "goBtn", label: "确定", x: 220, y: 624 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 740, width: 400 },
]) {}
