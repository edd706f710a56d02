/*
 * Gathers the player's own records and one or two rankings under tabs. Opening requests all three
 * sets of data; whichever reply arrives redraws the tab chosen at that moment.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { MeetingList } from "./MeetingList";

/** The player's own fights in the meeting, and who leads on his server and among all. */
export class NineDoorFinalOverviewAlert extends MeetingList {
  protected get title(): string {
    return this.names[this.chosen] ?? "";
  }

  protected override get names(): readonly string[] {
    // The ranking among all servers comes last because it may be missing. That keeps the other
    // indices fixed, and `update` relies on index 2 meaning this tab.
    return ["个人战况", "本服排行", ...(this.model.isAcross ? ["世界排行"] : [])];
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_GET_LOG_REPLY", this, this.update);
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_GET_RANK_REPLY", this, this.update);
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_GET_CROSS_RANK_REPLY", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: ctrl } = JiuMenTiduCtrl;
    ctrl.reqXiangMoGetLog();
    ctrl.XiangMoGetRank();
    ctrl.XiangMoGetCrossRank();
  }

  protected update(): void {
    // Tab 1 passes false and tab 2 true for the wider ranking. The second argument leaves out
    // vacant places.
    if (this.chosen > 0) this.showPlaces(this.chosen === 2, false);
    else this.showRecords(this.model.xiangmoGetLogs.map((log) => this.model.getRecordVO(log)));
  }
}
