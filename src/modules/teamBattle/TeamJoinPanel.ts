/*
 * Lists the requests to join and holds the box that switches automatic joining. Opening the panel
 * and both model events lead to the same update, which draws everything from the model.
 */
import { GlobalData } from "../../base/GlobalData";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { REQUESTS } from "./teamWindows";
import { TeamJoinViewUI } from "./ui/TeamJoinViewUI";

/** Who asks to join the player's team. */
export class TeamJoinPanel extends TeamJoinViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "TEAM_COPY_ASK_LIST_UPDATE", this, this.update);
    this.addAutoListener(dispatcher, "TEAM_COPY_ROOM_UPDATE", this, this.update);
    this.addAutoListener(this.autoBox, "click", this, this.switchAuto);
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(REQUESTS);
    this.update();
  }

  private update(): void {
    const { Instance: model } = TeamBattleModel;
    // Without a room the list is empty, even if the model still holds requests.
    const requests = model.isHaveRoom ? model.requests : [];
    this.list.array = requests;
    this.imgNone.visible = requests.length === 0;
    this.autoBox.selected = model.autoJoin;
  }

  private switchAuto(): void {
    const { autoJoin, autoAccept } = TeamBattleModel.Instance;
    // The new value is the opposite of the model's, not read from the box; the second switch goes
    // along unchanged because both are sent together.
    TeamBattleCtrl.instance.setSwitches(!autoJoin, autoAccept);
  }
}
