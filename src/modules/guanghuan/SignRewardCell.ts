/*
 * Draws one sign-in row as an item with its day number underneath.
 */
import type { RowOf } from "../../../content/table";
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import { BaseItem } from "../item/BaseItem";

type Day = RowOf<"protagonist_sign_in">;

/** What one day of signing in brings. */
export class SignRewardCell extends layout(ItemRender<Day>, { width: 95, height: 122 }, [
  { type: BaseItem, var: "item", scaleX: 0.95, scaleY: 0.95 },
  { type: "Text", var: "dayTxt", y: 98, width: 95, height: 24, align: "center", fontSize: 20, color: "#b8bfc9" },
]) {
  override setData(row: Day | null): void {
    super.setData(row);
    const [award] = row?.award ?? [];
    // Only the first award of the day is drawn, padded from id and count to the four-part record
    // that the item takes.
    if (award) this.item.dataSource = [award[0], award[1], 0, null];
    this.dayTxt.text = `第${row?.day ?? 0}天`;
  }
}
