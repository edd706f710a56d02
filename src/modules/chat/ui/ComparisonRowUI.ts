/*
 * Lays out one compared value as three columns: own number, name, other number. The columns meet
 * without a gap at 210 and 370.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

export interface Compared {
  readonly name: string;
  readonly own: number;
  readonly other: number;
  /**
   * Turns a number into its shown text, so rows with different number formats can share this
   * layout.
   */
  readonly write: (value: number) => string;
}

const value = { type: "Text", y: 12, width: 200, align: "center", fontSize: 24, bold: true } as const;

export class ComparisonRowUI extends layout(ItemRender<Compared>, { width: 580, height: 50 }, [
  { type: "Image", skin: "chat/img_liaotian.png", sizeGrid: "8,8,8,8", width: 580, height: 48 },
  { ...value, var: "ownTxt", x: 10 },
  { type: "Text", var: "nameTxt", x: 210, y: 13, width: 160, align: "center", fontSize: 22, color: "#b8bfc9" },
  { ...value, var: "otherTxt", x: 370 },
]) {}
