/*
 * Fills the list from JzHuntTimesCfg at each opening; getIds is read as a property, not called.
 */
import { JzHuntTimesCfg } from "../config/huntTables";
import { JiazuHuntTimesAlertUI } from "./ui/JiazuHuntTimesAlertUI";

/** What hunting often brings. */
export class JiazuHuntAlert extends JiazuHuntTimesAlertUI {
  override onOpened(): void {
    super.onOpened();
    this.list.array = JzHuntTimesCfg.instance.getIds;
  }
}
