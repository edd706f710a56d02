import { GlobalData } from "../../base/GlobalData";
import { noteOfEvent } from "./notes";
import { JuanceViewUI } from "./ui/JuanceViewUI";
import { VaultLogsModel } from "./VaultLogsModel";

/** What has happened to the player by chance. */
export class JuanceQiwenPanel extends JuanceViewUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["VAULTLOGS_EVENT_UPDATE", "ADVENTURE_EVENT_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.update);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    const { eventList, yunLi, point } = VaultLogsModel.instance;
    this.topTxt.text = `今日精力 ${yunLi}    探墓点数 ${point}`;
    this.list.array = eventList.map(noteOfEvent);
    this.emptyTxt.visible = eventList.length === 0;
  }
}
