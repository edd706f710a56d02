/*
 * Lays out a mouse-transparent tip of 168 by 40 pixels; attrText ends at 32 + 76 = 108, and
 * addText starts 6 pixels further on.
 */
import { layout } from "../../../engine/layout/layout";
import { View } from "../../../engine/ui/Box";

const letters = { bold: true, stroke: 3, strokeColor: "#0a0f18" } as const;

export class BuffTipUI extends layout(View, { width: 168, height: 40, mouseEnabled: false }, [
  { type: "Image", var: "imgDi", width: 168, height: 40 },
  { type: "Text", var: "attrText", x: 32, y: 8, width: 76, align: "right", fontSize: 20, ...letters },
  { type: "Text", var: "addText", x: 114, y: 8, fontSize: 20, ...letters },
]) {}
