/*
 * Adds to the common hunt panel a box for the hunt tabs and, further down, a strip of items.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemStrip } from "../ItemStrip";
import { TreasurePanel } from "../TreasurePanel";

export class TreasureTalismanViewUI extends layout(TreasurePanel, {}, [
  { type: "Box", var: "tabBox", x: 25, y: 118, width: 670, height: 60 },
  { type: ItemStrip, var: "strip", x: 20, y: 636, width: 680, height: 88 },
]) {}
