/*
 * Lays out the dialog of bonds and one cell of its list. The cell has the name and attributes on
 * the left and, on the right, the condition, the button and the active mark over each other.
 * SecretaryRelationItem decides by status which of these is visible.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";

/**
 * ItemRender is given the row type of the bonds, so data in the subclass has the columns of that
 * table.
 */
export class SecretaryRelationItemUI extends layout(
  ItemRender<RowOf<"secretary_trammels">>,
  { width: 580, height: 172 },
  [
    { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 580, height: 172 },
    { type: "Text", var: "txtName", x: 26, y: 18, width: 340, fontSize: 26, bold: true, color: "#ffd592" },
    { type: "HTMLDivElement", var: "txtDesc", x: 26, y: 62, width: 370, height: 96, mouseEnabled: false },
    { type: "HTMLDivElement", var: "txtCondition", x: 396, y: 54, width: 170, height: 70, mouseEnabled: false },
    { ...goldButton, var: "btnActive", label: "激活", x: 416, y: 54, width: 140, height: 64 },
    { ...redDot, var: "dotImg", x: 538, y: 44 },
    { type: "Image", var: "imgActive", skin: "common/img_common_yijihuo.png", x: 420, y: 48, width: 130, height: 76 },
  ],
) {}

/**
 * A cell takes 172 plus a space of 8, so the 680 of the list hold three whole cells and part of a
 * fourth. The hint at 824 lies below the frame, which ends at 800.
 */
export class SecretaryRelationUI extends layout(BaseDialog, { width: 640, height: 800 }, [
  { ...dialogFrame, width: 640, height: 800 },
  { ...dialogTitle, text: "羁绊", x: 120, width: 400 },
  { type: "List", var: "list", x: 30, y: 92, width: 580, height: 680, repeatX: 1, spaceY: 8, vScrollBarSkin: "" },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 824, width: 400 },
]) {}
