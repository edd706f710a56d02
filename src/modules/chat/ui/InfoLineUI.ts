/*
 * Lays out a line with a grey name and its white value. The value starts at a fixed 84, so a long
 * name would run into it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

export type InfoRow = readonly [name: string, value: string];

export class InfoLineUI extends layout(ItemRender<InfoRow>, { width: 306, height: 40 }, [
  { type: "Text", var: "nameTxt", x: 8, y: 7, fontSize: 24, color: "#b8bfc9" },
  { type: "Text", var: "valueTxt", x: 84, y: 7, width: 214, fontSize: 24, bold: true, color: "#ffffff" },
]) {}
