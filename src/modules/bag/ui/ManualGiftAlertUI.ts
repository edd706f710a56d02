/*
 * Lays out the dialog in which the player picks one reward of a gift, and the cell for one such
 * reward. The frame is tied to all four sides, so it follows the dialog when its size changes; the
 * list gets neither a cell class nor columns here.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

export type Content = readonly [itemId: number, count: number];

/**
 * The item's own tip is off, which leaves a click on the cell to mean choosing.
 */
export class ManualGiftAlertItemUI extends layout(ItemRender<Content>, { width: 140, height: 144 }, [
  { type: BaseItem, var: "item", x: 20, nameVisible: true, needTip: false },
  { type: "Image", var: "rankImg", skin: "common/quality_chongbang.png", x: 20, mouseEnabled: false },
]) {}

export class ManualGiftAlertUI extends layout(BaseDialog, { width: 661, height: 520 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 130, width: 400 },
  { ...dialogClose, x: 615, y: -12 },
  { type: "Text", text: "请选择一种奖励", y: 94, width: 661, align: "center", fontSize: 24, color: "#b8bfc9" },
  { type: "List", var: "list", y: 144, selectEnable: true },
  { ...goldButton, var: "okBtn", x: 230 },
  { ...dialogHint, x: 130, width: 400 },
]) {}
