/*
 * Lists the players who can be robbed, taken from the wider ranking if the meeting is across
 * servers and from the local one otherwise. It requests only the ranking it shows, and closes when
 * the choice of an opponent is answered.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlayerModel } from "../player/PlayerModel";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { MeetingList } from "./MeetingList";
import { NineDoorFinalPvpListAlertItem } from "./NineDoorFinalPvpListAlertItem";

/** Whom the player can take points from. */
export class NineDoorFinalPvpListAlert extends MeetingList {
  protected readonly title = "抢夺列表";

  protected override initialize(): void {
    super.initialize();
    // Replaces the renderer set by the base class, so it must follow `super.initialize()`.
    this.list.itemRender = NineDoorFinalPvpListAlertItem;
    this.lastHead.text = "抢夺";
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_GET_RANK_REPLY", this, this.update);
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_GET_CROSS_RANK_REPLY", this, this.update);
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_XIANGMO_SELECT_ENEMY_REPLY", this, () => this.close());
  }

  override onOpened(): void {
    super.onOpened();
    if (this.model.isAcross) JiuMenTiduCtrl.instance.XiangMoGetCrossRank();
    else JiuMenTiduCtrl.instance.XiangMoGetRank();
  }

  protected update(): void {
    const { actorId } = PlayerModel.instance;
    // Takes out the player's own row and passes the raw ranking rows, which this renderer reads,
    // instead of the objects built by `showPlaces`. If nobody else is left, `show` brings up the
    // empty notice.
    this.show(
      this.model.ranksOf(this.model.isAcross).filter(([id]) => id !== actorId),
      [],
    );
  }
}
