import { GetWayCfg } from "../../config/GetWayCfg";
import { getWaysOf, iconOfWay, openGetWay } from "../../item/getWays";
import { GetWayCell, TipCompGetWayUI } from "../ui/TipCompGetWayUI";
import { styleTitle } from "./TipPart";

class WayCell extends GetWayCell {
  override setData(wayId: number | null): void {
    super.setData(wayId);
    this.iconImg.skin = wayId ? iconOfWay(wayId) : "";
    this.nameTxt.text = (wayId && GetWayCfg.instance.getCfgById(wayId)?.text) || "";
  }

  override clickHandler(): void {
    super.clickHandler();
    if (this.data) openGetWay(this.data);
  }
}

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
    const ways = itemId ? getWaysOf(itemId) : [];
    this.visible = ways.length > 0;
    this.list.array = ways;
  }
}
