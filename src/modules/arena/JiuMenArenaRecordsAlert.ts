/*
 * Lists the duels held by ArenaModel and shows a notice when there are none; it draws once when
 * its listeners are added, and again on each ARENA_RECORDS_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import { ArenaModel } from "./ArenaModel";
import { JiuMenArenaRecordsAlertUI } from "./ui/JiuMenArenaRecordsAlertUI";

/** The player's last duels. */
export class JiuMenArenaRecordsAlert extends JiuMenArenaRecordsAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ARENA_RECORDS_UPDATE", this, this.update);
    this.update();
  }

  private update(): void {
    const { records } = ArenaModel.instance;
    this.list.datas = records;
    this.m_empty.visible = records.length === 0;
  }
}
