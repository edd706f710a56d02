import { GetWayCfg } from "../config/GetWayCfg";
import { iconOfWay, openGetWay } from "./getWays";
import { WayCellUI } from "./ui/WayCellUI";

/** A place where something can be got, by its id; a tap leads there. */
export class WayCell extends WayCellUI {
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
