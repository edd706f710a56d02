/*
 * Lists the guild members or the spouse who can still be called into the room, and invites them
 * all with one press. Choosing a button sends a request for that kind and draws what the model
 * already holds; the answer comes as an event and draws the list again. The rows are filtered from
 * the model at each reading, so no copy here can fall behind it.
 */
import { GlobalData } from "../../base/GlobalData";
import { BtnGroup } from "../widgets/BtnGroup";
import { invitePlayer } from "./invitePlayer";
import { type Invitable, OF_GUILD, SPOUSE } from "./messages";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamCopyInviteAlertUI } from "./ui/TeamCopyInviteAlertUI";

/**
 * Same order as the buttons given to setBtns, because the chosen index picks the kind.
 */
const KINDS = [OF_GUILD, SPOUSE] as const;

/** Which of his own people the player calls into his room. */
export class TeamCopyInviteAlert extends TeamCopyInviteAlertUI {
  private readonly kinds = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.kinds.setBtns(this.btnGroup_0, this.btnGroup_1);
    this.kinds.on("change", this, this.ask);
    this.btn.on("click", this, this.inviteAll);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_COPY_CAN_INVITE_MEMBER_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.kinds.selectedIndex = 0;
  }

  private get kind(): number {
    return KINDS[this.kinds.selectedIndex] ?? OF_GUILD;
  }

  private get rows(): readonly Invitable[] {
    const { invitables, playerInfos } = TeamBattleModel.Instance;
    // The kind is tested so that a list fetched for the other button doesn't show under this one;
    // whoever is already in the team drops out by id.
    return invitables.filter(([kind, id]) => kind === this.kind && !playerInfos.some(([member]) => member === id));
  }

  private ask(): void {
    this.noTxt.text = this.kind === SPOUSE ? "你的伴侣不在线" : "你的同门不在线";
    TeamBattleCtrl.instance.askInvitables(this.kind);
    this.update();
  }

  private update(): void {
    this.list.array = this.rows;
    this.noBox.visible = this.rows.length === 0;
    this.btn.visible = this.rows.length > 0;
  }

  /** Until somebody can't be invited any more. */
  private inviteAll(): void {
    // The loop ends at the first false: if the second of three rows fails, the third is not tried.
    this.rows.every((row) => invitePlayer(row, "该同门已加入队伍"));
  }

  protected override onDestroy(): void {
    this.kinds.destroy();
    super.onDestroy();
  }
}
