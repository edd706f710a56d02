/*
 * Lists the log of the whole meeting as lines of text, without tabs. The base class draws the
 * stored logs on opening, the request follows, and its reply event draws them again through
 * `update`.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { MeetingList } from "./MeetingList";

/** All that has happened in the meeting. */
export class NineDoorFinalBattleRecordAlert extends MeetingList {
  protected readonly title = "战报";

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_TIDU_XIANGMO_GET_BATTLE_LOG_REPLY", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    JiuMenTiduCtrl.instance.reqXiangMoGetBattleLog();
  }

  protected update(): void {
    this.showRecords(this.model.xiangmoGetBattleLogs.map((log) => this.model.getBattleRecordVO(log)));
  }
}
