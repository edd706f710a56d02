/*
 * Renders a list row of two texts, the right one in a colour that the row brings along.
 * TalismanAlert builds rows of this shape.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";

type Row = readonly [left: string, right: string, colour: string];

const text = { type: "Text", height: 28, valign: "middle", fontSize: 22 } as const;

/**
 * Two columns of 250 with 12 between them fill the width of 512.
 */
class ItemTextUI extends layout(ItemRender<Row>, { width: 512, height: 28 }, [
  { ...text, var: "leftTxt", width: 250, color: "#ffffff" },
  { ...text, var: "rightTxt", x: 262, width: 250 },
]) {}

/** Two texts side by side. */
export class ItemText extends ItemTextUI {
  override setData(row: Row | null): void {
    super.setData(row);
    // An empty row leaves the former texts standing.
    if (!row) return;
    [this.leftTxt.text, this.rightTxt.text, this.rightTxt.color] = row;
  }
}
