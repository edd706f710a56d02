/*
 * Lists the meeting's places with their rewards, one tab for the player's own server and a second
 * for all servers once the model says the meeting is across servers. Opening asks for both
 * rankings, and either reply redraws the chosen tab from the model.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { MeetingList } from "./MeetingList";

/** What each place of the meeting brings, and who holds it now. */
export class NineDoorFinalRewardAlert extends MeetingList {
  protected readonly title = "降魔排行";

  /**
   * The order of the names matters: update takes index 1 for the world ranking, so a tab put
   * before it would show the wrong places.
   */
  protected override get names(): readonly string[] {
    return ["本服排行", ...(this.model.isAcross ? ["世界排行"] : [])];
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_GET_RANK_REPLY", this, this.update);
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_GET_CROSS_RANK_REPLY", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    JiuMenTiduCtrl.instance.XiangMoGetRank();
    JiuMenTiduCtrl.instance.XiangMoGetCrossRank();
  }

  protected update(): void {
    this.showPlaces(this.chosen === 1, true);
  }
}
