/*
 * Shows the city groups of the config table in a dialog and fills the list again whenever the
 * challenge info arrives. The first fill comes with the listeners, so the rows are there before
 * any answer.
 */
import { GlobalData } from "../../base/GlobalData";
import { ActivityBossCityCfg } from "../config/ActivityBossCityCfg";
import { BuffCityItem } from "./BuffCityItem";
import { ActivityBossCityBuffDlgUI } from "./ui/ActivityBossCityBuffDlgUI";

/** What the tasks of the ancient cities add in the challenge. */
export class ActivityBossCityBuffCity extends ActivityBossCityBuffDlgUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = BuffCityItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PomoGetInfoRes", this, this.update);
    this.update();
  }

  private update(): void {
    this.list.datas = [...ActivityBossCityCfg.instance.getBuffBossCityGroupList()];
  }
}
