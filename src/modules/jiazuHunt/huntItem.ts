import { JzHuntTimesCfg } from "../config/huntTables";
import { fillSlots } from "../item/fillSlots";
import { JiazuHuntTimesItemUI } from "./ui/JiazuHuntTimesItemUI";

/** What so many hunts of a day bring; it comes by itself. */
export class huntItem extends JiazuHuntTimesItemUI {
  override setData(times: number | null): void {
    super.setData(times);
    this.timesTex.text = `${times ?? 0}次`;
    fillSlots([this.item1, this.item2, this.item3], JzHuntTimesCfg.instance.getConfig(times ?? 0)?.award ?? []);
  }
}
