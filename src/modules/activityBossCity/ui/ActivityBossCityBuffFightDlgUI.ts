/*
 * Lays out the line-up dialog: a list of slots, their total below it, and a button with a red dot
 * at its corner for filling the slots in one go.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import type { SkinFunc } from "../places";
import { frame, gain, ground, strong, text } from "./buffParts";

/**
 * The two boxes lie on nearly the same spot, so only one may be visible at a time. The width
 * stands after the spread because it has to replace the one from ground.
 */
export class BuffFightItemUI extends layout(ItemRender<SkinFunc>, { width: 295, height: 130 }, [
  { ...ground(130), width: 295 },
  { type: BaseItem, var: "item", x: 16, y: 15 },
  { ...strong, var: "txtFuncName", x: 128, y: 22, width: 160 },
  {
    type: "Box",
    var: "goAdd",
    x: 136,
    y: 66,
    width: 150,
    height: 34,
    child: [{ ...gain, var: "txtAddGreen", width: 150 }],
  },
  {
    type: "Box",
    var: "goEmpty",
    x: 136,
    y: 68,
    width: 150,
    height: 34,
    child: [{ ...text, var: "txtAddRed", width: 150, color: "#ef6a5a" }],
  },
]) {}

/**
 * Two rows of 295 fit side by side into 600, so the six slots take three lines, 390 of the 420 in
 * height.
 */
export class ActivityBossCityBuffFightDlgUI extends layout(BaseDialog, { width: 660, height: 760 }, [
  ...frame("外观上阵"),
  { ...text, text: "上阵的外观在试炼中提升攻击力", y: 92, width: 660, align: "center" },
  { type: CustomList<SkinFunc>, var: "list", x: 30, y: 134, width: 600, height: 420 },
  { ...text, text: "上阵总加成", x: 190, y: 584, width: 150, align: "right", fontSize: 24 },
  { ...gain, var: "txtBuffValue", x: 356, y: 580, fontSize: 30 },
  { ...goldButton, var: "btnOneyKey", label: "一键上阵", x: 230, y: 644 },
  { ...redDot, var: "rp", x: 414, y: 636 },
]) {}
