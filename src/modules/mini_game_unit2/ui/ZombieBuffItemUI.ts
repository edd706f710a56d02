/*
 * Draws one owned buff as a cell of 100 by 70. The count comes after the icon and so lies over its
 * lower right corner, right-aligned to x 94, while the icon ends at 82.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Buff } from "../MiniZombieBuffModel";

interface Owned {
  readonly buff: Buff;
  readonly count: number;
}

export class ZombieBuffItemUI extends layout(ItemRender<Owned>, { width: 100, height: 70 }, [
  { type: "Image", var: "iconImg", x: 18, width: 64, height: 64 },
  {
    type: "Text",
    var: "countTxt",
    x: 50,
    y: 42,
    width: 44,
    align: "right",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
]) {}
