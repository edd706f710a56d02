/*
 * Lists the invitations that the player has received and lets him drop them all or switch
 * automatic acceptance. The window keeps no list of its own: clearing goes to TeamBattleModel,
 * whose event leads back to update, and the switch goes through TeamBattleCtrl.
 */
import { GlobalData } from "../../base/GlobalData";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { INVITATIONS } from "./teamWindows";
import { TeamCopyAskAlertUI } from "./ui/TeamCopyAskAlertUI";

/** Who calls the player into his team. */
export class TeamCopyAskAlert extends TeamCopyAskAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "TEAM_COPY_ASK_LIST_UPDATE", this, this.update);
    this.addAutoListener(dispatcher, "TEAM_COPY_ROOM_UPDATE", this, this.update);
    this.addAutoListener(this.btn, "click", this, () => TeamBattleModel.Instance.clearAskList());
    this.addAutoListener(this.autoBox, "click", this, this.switchAuto);
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(INVITATIONS);
    this.update();
  }

  private update(): void {
    const { askList, autoAccept } = TeamBattleModel.Instance;
    this.list.array = askList;
    this.noBox.visible = askList.length === 0;
    this.btn.visible = askList.length > 0;
    // Taken from the model at each redraw, so the box shows the stored setting and not merely the
    // last click.
    this.autoBox.selected = autoAccept;
  }

  private switchAuto(): void {
    const { autoJoin, autoAccept } = TeamBattleModel.Instance;
    // setSwitches takes both settings at once, so autoJoin is passed on unchanged and just
    // autoAccept is turned over.
    TeamBattleCtrl.instance.setSwitches(autoJoin, !autoAccept);
  }
}
