/*
 * Lays out the dialog that lists what each SkinFunc adds to the damage, under a line of
 * explanation and above the sum.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { CustomList } from "../../widgets/CustomList";
import type { SkinFunc } from "../places";
import { frame, gain, ground, strong, text } from "./buffParts";

/**
 * Icon, name over count, and value share one row; the 96 given to ground repeats the row's own
 * height.
 */
export class BuffSkinItemUI extends layout(ItemRender<SkinFunc>, { width: 600, height: 96 }, [
  ground(96),
  { type: "Image", var: "funcIcon", x: 22, y: 12, width: 72, height: 72 },
  { ...strong, var: "nameTxt", x: 116, y: 18, width: 200 },
  { ...text, var: "countTxt", x: 116, y: 54, width: 300, fontSize: 20 },
  { ...gain, var: "valueTxt", x: 420, y: 34, width: 160, align: "center" },
]) {}

/**
 * Six rows take 6 × 96 + 5 × 8 = 616 of the list's 630, so a sliver of a seventh shows that it
 * scrolls.
 */
export class ActivityBossCityBuffSkinUI extends layout(BaseDialog, { width: 660, height: 900 }, [
  ...frame("外观收集"),
  {
    ...text,
    text: "拥有的外观每一星都在试炼中提升攻击力，品质越高提升越多",
    y: 92,
    width: 660,
    align: "center",
    fontSize: 20,
  },
  { type: CustomList<SkinFunc>, var: "list", x: 30, y: 130, width: 600, height: 630, spaceY: 8 },
  { ...text, text: "收集总加成", x: 170, y: 800, width: 150, align: "right", fontSize: 24 },
  { ...gain, var: "txtBuffValue", x: 336, y: 796, fontSize: 30 },
]) {}
