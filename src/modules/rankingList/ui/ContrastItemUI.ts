import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/** What something is called, and how much of it there is. */
type Part = readonly [name: string, value: string];

export class ContrastItemUI extends layout(ItemRender<Part>, { width: 300, height: 40 }, [
  { type: "Text", var: "nameTex", x: 10, y: 8, fontSize: 22, color: "#b8bfc9" },
  { type: "Text", var: "valueTex", x: 140, y: 8, width: 150, align: "right", fontSize: 22, color: "#ffffff" },
]) {}
