/*
 * Lists the player's duels from the model and redraws them on change. It sends no request, as
 * ArenaCtrl asks for them during setup.
 */
import { GlobalData } from "../../base/GlobalData";
import { ArenaModel } from "./ArenaModel";
import { ArenaRecordsAlertUI } from "./ui/ArenaRecordsAlertUI";

/** The plain skin of the player's last duels. */
export class ArenaRecordsAlert extends ArenaRecordsAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ARENA_RECORDS_UPDATE", this, this.update);
    this.update();
  }

  private update(): void {
    this.list.datas = ArenaModel.instance.records;
  }
}
