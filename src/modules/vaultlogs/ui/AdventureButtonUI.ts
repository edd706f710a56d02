/*
 * Lays out the cell of one adventure event: a picture that takes the mouse, a state text below it
 * and a red dot. The text is 128 wide from -10, so its middle is 54, half the cell's 108.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { AdventureEvent } from "../messages";

export class AdventureButtonUI extends layout(ItemRender<AdventureEvent>, { width: 108, height: 134 }, [
  { type: "Image", var: "iconImg", x: 4, width: 100, height: 100, mouseEnabled: true },
  {
    type: "Text",
    var: "stateTxt",
    x: -10,
    y: 102,
    width: 128,
    height: 30,
    align: "center",
    valign: "middle",
    fontSize: 20,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { ...redDot, var: "dotImg", x: 84, y: -4 },
]) {}
