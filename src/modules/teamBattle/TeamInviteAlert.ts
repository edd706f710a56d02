/*
 * Offers people to invite under three buttons, one for each kind. Choosing a button asks the
 * server for that kind, and the answer comes as an event that fills the list from the model. A
 * change in the team asks again for the chosen kind, so the list follows who has joined or left.
 */
import { GlobalData } from "../../base/GlobalData";
import { BtnGroup } from "../widgets/BtnGroup";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamInviteAlertUI } from "./ui/TeamInviteAlertUI";

/** Whom the player can call into his team: people of his server, of his guild, and his spouse. */
export class TeamInviteAlert extends TeamInviteAlertUI {
  private readonly kinds = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.kinds.setBtns(this.btnGroup1, this.btnGroup2, this.btnGroup3);
    this.kinds.on("change", this, this.ask);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_COPY_CAN_INVITE_MEMBER_UPDATE", this, this.update);
    this.addAutoListener(GlobalData.dispatcher, "TEAM_BATTLE_MATCH_UPDATE", this, this.ask);
  }

  override onOpened(): void {
    super.onOpened();
    this.kinds.selectedIndex = 0;
  }

  private ask(): void {
    // Kinds count from one and buttons from zero: the first button asks for kind 1, the third for
    // kind 3. The filter in update has to use the same shift.
    TeamBattleCtrl.instance.askInvitables(this.kinds.selectedIndex + 1);
  }

  /** An answer about another kind comes too late. */
  private update(): void {
    const rows = TeamBattleModel.Instance.invitables.filter(([kind]) => kind === this.kinds.selectedIndex + 1);
    this.listTeam.array = rows;
    this.imgNone.visible = rows.length === 0;
  }

  protected override onDestroy(): void {
    this.kinds.destroy();
    super.onDestroy();
  }
}
