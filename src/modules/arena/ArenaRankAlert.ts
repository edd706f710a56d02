/*
 * Shows the ranking in bands. Opening it asks the server for fresh ranks and meanwhile draws those
 * already in the model.
 */
import { GlobalData } from "../../base/GlobalData";
import { ArenaCtrl } from "./ArenaCtrl";
import { ArenaModel } from "./ArenaModel";
import { PLAIN_BANDS, rankRows } from "./rankBands";
import { ArenaRankAlertUI } from "./ui/ArenaRankAlertUI";

/** The plain skin of the ranking. */
export class ArenaRankAlert extends ArenaRankAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ARENA_RANKS_UPDATE", this, this.updateRanks);
  }

  override onOpened(): void {
    super.onOpened();
    ArenaCtrl.instance.getArenaRank();
    this.updateRanks();
  }

  private updateRanks(): void {
    // rankRows turns the leaders into bands; before the first answer it gets an empty list.
    this.list.datas = rankRows(ArenaModel.instance.ranks ?? [], PLAIN_BANDS);
  }
}
