/*
 * Runs the room dialog for one target, with a tab of waiting rooms and a tab of the player's own
 * room. The opening parameter fixes the target, which all later requests use; onOpened then picks
 * the tab, and the tab change fetches rooms or founds one. Server answers come back as events, and
 * each redraws its part from the model. A separate countdown runs while the match state says that
 * the team starts.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { alert } from "../common/alerts";
import { pownerNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { BtnGroup } from "../widgets/BtnGroup";
import { dressMember } from "./dressMember";
import { type Member, STARTS } from "./messages";
import { askToKick, TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { WAVE_COPY } from "./targets";
import { CLAN_INVITE, COUPLE_HALO, GUILD_HALO } from "./teamWindows";
import { TeamCopyRoomAlertUI } from "./ui/TeamCopyRoomAlertUI";

/**
 * Tab indices, in the order in which initialize gives the buttons to setBtns.
 */
const [ROOMS, OWN] = [0, 1];
const [COUNTDOWN, SECOND] = [10705, 1000];

/** The rooms of one target in a dialog: those that wait, and the player's own with its three seats. */
export class TeamCopyRoomAlert extends TeamCopyRoomAlertUI {
  private readonly tabs = new BtnGroup();
  /**
   * One figure for each seat, matched by index with the seats getter.
   */
  private readonly figures = [0, 1, 2].map(() => AvatarClip.create(1024, 1024, 1024));
  private m_curMapId = WAVE_COPY;
  private m_curMapLv = 1;
  /**
   * The members as last drawn. A kick button knows only its seat number, so it looks up here whom
   * the player sees in that seat.
   */
  private _infos: readonly Member[] = [];
  private _time = 0;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    // The plain close is taken off the button first; left on, it would shut the dialog before the
    // player could answer the question.
    this.closeBtn.off("click", this, this.close);
    this.closeBtn.on("click", this, this.askToClose);
    this.tabs.setBtns(this.roomsTab, this.ownTab);
    this.tabs.on("change", this, this.showTab);
    const { instance: windows } = WindowManager;
    for (const [i, [box, , , button, add]] of this.seats.entries()) {
      const figure = this.figures[i];
      if (figure) box.addChild(figure).scale(0.8, 0.8);
      // The seat index is bound to the handler, since one kick method serves the three buttons.
      button.on("click", this, this.kick, [i]);
      add.on("click", this, () => windows.openDialog(CLAN_INVITE));
    }
    this.m_btnRefresh.on("click", this, this.ask);
    this.btn.on("click", this, this.go);
    this.btnMarriageBuff.on("click", this, () => windows.openDialog(COUPLE_HALO));
    this.btnGuildBuff.on("click", this, () => windows.openDialog(GUILD_HALO));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "TEAM_COPY_WAIT_TEAMLIST", this, this.showRooms);
    this.addAutoListener(dispatcher, "TEAM_BATTLE_MATCH_UPDATE", this, this.showSeats);
    this.addAutoListener(dispatcher, "TEAM_COPY_ROOM_UPDATE", this, this.showSeats);
    this.addAutoListener(dispatcher, "TEAM_BATTLE_MATCH_STATE_UPDATE", this, this.startCountdown);
    this.addAutoListener(dispatcher, "TEAM_COPY_MEMBER_KICKED", this, () => this.close());
  }

  protected override setOpenParam(param: readonly [mapId: number, level: number] | null): void {
    [this.m_curMapId, this.m_curMapLv] = param ?? [WAVE_COPY, 1];
    // A player who has a room keeps its target in the model; only without a room does opening the
    // dialog move it.
    if (!TeamBattleModel.Instance.isHaveRoom) TeamBattleModel.Instance.changeTarget(this.m_curMapId, this.m_curMapLv);
  }

  override onOpened(): void {
    super.onOpened();
    this.tabs.selectedIndex = TeamBattleModel.Instance.isHaveRoom ? OWN : ROOMS;
  }

  private get seats() {
    // The order is that of the model's seats: the first member stands in the centre, the next ones
    // left and right.
    return [
      [this.centerAvatar, this.centerNameTxt, this.centerFightTxt, this.centerBtn, this.centerAddBox],
      [this.leftAvatar, this.leftNameTxt, this.leftFightTxt, this.leftBtn, this.leftAddBox],
      [this.rightAvatar, this.rightNameTxt, this.rightFightTxt, this.rightBtn, this.rightAddBox],
    ] as const;
  }

  private showTab(): void {
    const isOwn = this.tabs.selectedIndex === OWN;
    this.m_box1.visible = isOwn;
    this.m_box2.visible = !isOwn;
    if (!isOwn) this.ask();
    else if (!TeamBattleModel.Instance.isHaveRoom) {
      TeamBattleCtrl.instance.createTeam(this.m_curMapId, this.m_curMapLv);
    }
    this.showSeats();
    this.startCountdown();
  }

  private ask(): void {
    TeamBattleCtrl.instance.reqWaitTeamListInfo(this.m_curMapId, this.m_curMapLv);
    // Draws what the model already has; the list is drawn again when the answer arrives.
    this.showRooms();
  }

  private showRooms(): void {
    this.m_list.array = TeamBattleModel.Instance.waitingTeams;
  }

  private showSeats(): void {
    const { Instance: model } = TeamBattleModel;
    this._infos = model.seats;
    for (const [i, [box, name, power, button, add]] of this.seats.entries()) {
      const member = this._infos[i];
      box.visible = member !== undefined;
      name.text = member?.[1] ?? "";
      power.text = member ? `战力:${pownerNumToString(member[5])}` : "";
      // The centre seat gets neither button. For a leader with one companion, seat 1 shows the
      // kick button and seat 2 the one to add somebody; a member who doesn't lead sees no kick
      // button at all.
      button.visible = i > 0 && member !== undefined && model.isLeader;
      add.visible = i > 0 && !member && model.isHaveRoom;
      const figure = this.figures[i];
      // The figure of a free seat is left as it is, because its box is hidden above.
      if (member && figure) dressMember(figure, member);
    }
    this.btn.label = model.isFull ? "进入副本" : "快速匹配";
    this.txtMarriageBuff.text = model.checkMarriageInTeam() ? "(2/2)" : "(1/2)";
    this.txtGuildBuff.text = `(${model.checkGuildInTeam()[0]}/3)`;
  }

  private startCountdown(): void {
    // Any running countdown stops first, so a repeated event can't leave two of them counting the
    // same number down.
    timer.clear(this, this.tick);
    const isStarting = TeamBattleModel.Instance.matchState === STARTS;
    this.btn.visible = !isStarting;
    this.timeDesTxt.visible = this.timeTxt.visible = isStarting;
    if (!isStarting) return;
    this._time = BlendCfg.instance.getIntParam(COUNTDOWN)?.[0] ?? 0;
    timer.every(SECOND, this, this.tick);
    this.tick();
  }

  private tick(): void {
    // The value is shown before it is lowered. Starting from 3, the direct call shows 3 at once
    // and the next ticks show 2, 1 and 0; after that the number goes below zero but the text stays
    // at 0.
    this.timeTxt.text = `${Math.max(0, this._time--)}`;
  }

  private go(): void {
    TeamBattleCtrl.instance.reqBeginMatch(this.m_curMapId, this.m_curMapLv);
  }

  private kick(seat: number): void {
    const member = this._infos[seat];
    if (member) askToKick(member[0], member[1]);
  }

  /** Who is in a room says whether he stays in it. */
  private askToClose(): void {
    const { Instance: model } = TeamBattleModel;
    // Without a room there is nothing to leave, so the dialog closes with no question.
    if (!model.isHaveRoom) {
      this.close();
      return;
    }
    const leave = (): void => {
      if (model.isLeader) TeamBattleCtrl.instance.destoryTeam();
      else {
        TeamBattleCtrl.instance.leaveTeam();
        // A member's flag is lowered here at once, so that code which reads it after the dialog
        // closes no longer finds a room.
        model.isHaveRoom = false;
      }
      this.close();
    };
    // The first choice only closes the dialog and keeps the team; the second gives the team up and
    // then closes.
    alert("提示", "您是否退出队伍?", [() => this.close(), "缩小界面", true], [leave, "离开队伍"]);
  }

  override onClosed(type?: string): void {
    // The countdown would otherwise go on writing into a closed dialog.
    timer.clear(this, this.tick);
    super.onClosed(type);
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }
}
