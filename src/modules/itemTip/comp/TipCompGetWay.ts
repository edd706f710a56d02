/*
 * Lists the ways to get an item and hides itself when there are none, so that no bare title is
 * left standing.
 */
import { getWaysOf } from "../../item/getWays";
import { WayCell } from "../../item/WayCell";
import { TipCompGetWayUI } from "../ui/TipCompGetWayUI";
import { styleTitle } from "./TipPart";

/** Where to get an item; hidden when nothing is known. */
export class TipCompGetWay extends TipCompGetWayUI {
  protected override initialize(): void {
    super.initialize();
    styleTitle(this);
    this.txtTitle.innerHTML = "获取途径";
    this.list.cell = WayCell;
  }

  override setData(itemId: number | null): void {
    super.setData(itemId);
    // Null and id 0 both count as no item and are not looked up.
    const ways = itemId ? getWaysOf(itemId) : [];
    this.visible = ways.length > 0;
    this.list.array = ways;
  }
}
