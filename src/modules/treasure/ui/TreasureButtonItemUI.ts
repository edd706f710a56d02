/*
 * Lays out one tab of a hunt, whose data is a number: a button that ignores the mouse, and a red
 * dot.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

export class TreasureButtonItemUI extends layout(ItemRender<number>, { width: 134, height: 56 }, [
  { ...pageTab, var: "btn", width: 130, height: 52, labelSize: 23, mouseEnabled: false },
  { ...redDot, var: "redImg", x: 108, y: -8 },
]) {}
