/*
 * Carries the team's business between the server, the TeamBattleModel and the windows. Requests
 * only publish; the answers come through the subscriptions made in setup, which write to the model
 * and then raise events for the views. Two things bridge a request and its answer: _autoMatch,
 * which starts a match once the target has changed, and promiseCallBack, which tells a waiting
 * caller whether the team was left. Other modules reach the team through the functions put into
 * teamBattleFacts.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { alert } from "../common/alerts";
import { BaseCtrl } from "../common/BaseCtrl";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { MainCtrl } from "../main/MainCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RenameModel } from "../rename/RenameModel";
import { TaskModel } from "../task/TaskModel";
import { teamBattleFacts } from "./facts";
import * as messages from "./messages";
import { TeamBattleModel } from "./TeamBattleModel";
import { MATCHING, MY_TEAM, ROOM, ROOMS } from "./teamWindows";

/**
 * As an answer to leaving, this counts as having left, just like 0.
 */
const NO_TEAM = 25509;
/** Who is led to his first copy isn't shown others. */
const GUIDED_TASK = "m1000580";
const WAVES = 9;
/** Where the player comes back to when nothing is left of what his team was for, by scene type. */
const ENTRANCES: Readonly<Record<number, number>> = { 9: 43, 33: 222, 62: 92004 };

const say = (text: string, isError = false): void => SystemNoticeManager.instance.addNotice(text, isError);

/** Speaks for the player with those who go into copies together. */
export class TeamBattleCtrl extends BaseCtrl {
  static get instance(): TeamBattleCtrl {
    return BaseCtrl.single(TeamBattleCtrl);
  }

  /** He has left his team for a copy: the list of other teams would be in the way. */
  continueFight = false;
  /**
   * The change of target now under way was asked for the sake of a match. The next answer to such
   * a change uses it up.
   */
  private _autoMatch = false;
  /** Waits for the team to be left. */
  private promiseCallBack: ((goesOn: boolean) => void) | null = null;

  private get model(): TeamBattleModel {
    return TeamBattleModel.Instance;
  }

  override setup(): void {
    const { model } = this;
    Channel.instance
      .subscribe(messages.matchRefused, this, ([code]) => noticeError(code))
      .subscribe(messages.matchStopped, this, ([code]) => noticeError(code))
      .subscribe(messages.members, this, ([rows]) => model.updateTeamMember(rows))
      .subscribe(messages.matchState, this, ([state]) => model.updataMatchState(state))
      .subscribe(messages.teamCreated, this, ([code]) => noticeError(code))
      .subscribe(messages.teamDisbanded, this, ([code]) => noticeError(code))
      .subscribe(messages.invited, this, this.inviteJoinTeamReply)
      .subscribe(messages.invitationsLeft, this, ([left]) => {
        model.invitationsLeft = left;
      })
      .subscribe(messages.invitationAccepted, this, this.joinTeamReply)
      .subscribe(messages.teamLeft, this, this.leaveTeamReply)
      .subscribe(messages.memberKicked, this, ([code]) => noticeError(code))
      .subscribe(messages.invitation, this, this.updateAddTeamInvite)
      .subscribe(messages.disbanded, this, this.updateDestoryTeam)
      .subscribe(messages.memberMoved, this, this.updateTeamMemberOper)
      .subscribe(messages.waitingTeams, this, this.onGetWaitTeamListInfo)
      .subscribe(messages.invitables, this, this.invitablesReply)
      .subscribe(messages.askedToJoin, this, this.onJoinOtherTeamReply)
      .subscribe(messages.switches, this, this.SendMyTeamInfo)
      .subscribe(messages.targetChanged, this, this.ChangeMapIdReply)
      .subscribe(messages.requests, this, this.GetReqJionListReply)
      .subscribe(messages.requestAnswered, this, ([code]) => noticeError(code))
      .subscribe(messages.waveTimes, this, (times) => model.setTimes(times))
      .subscribe(messages.waveTimesChanged, this, (times) => model.setTimes(times))
      .subscribe(messages.waveRecord, this, (record) => model.setMaxRecord(...record))
      .subscribe(messages.wave, this, (wave) => model.waveChanged(...wave));
    // Asked after the subscriptions above, so that the answers find their handlers.
    Channel.instance.publish(messages.askWaveTimes);
    Channel.instance.publish(messages.askWaveRecord);
    GlobalData.dispatcher.on("RENAME_NAME_UPDATE", this, this.nameChanged);
    GlobalData.dispatcher.on("RENAME_OCC_UPDATE", this, this.occChanged);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, () => model.checkRedDot());
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => model.checkRedDot());
    model.registTime();
    this.answerOthers();
  }

  /**
   * Fills the shared object in place, so modules that have already imported it get these answers
   * without importing this controller.
   */
  private answerOthers(): void {
    const { model } = this;
    Object.assign(teamBattleFacts, {
      isWaiting: () => model.isHaveRoom,
      // The player himself comes first; he is added here, followed by the others from playerInfos.
      members: () => [PlayerModel.instance.actorId, ...model.playerInfos.map(([id]) => id)],
      leave: () => this.teamWaitingHandler(),
      quit: () => this.quit(),
      invitations: () => model.askList.length,
      onTeamExpStart: () => GlobalData.dispatcher.event("TEAM_BATTLE_LEVEL_UPDATE"),
      levelTeamScene: () => this.levelTeamScene(),
    } satisfies typeof teamBattleFacts);
  }

  // ---- requests

  createTeam(mapId: number, level = 0): void {
    // This and the requests down to setSwitches only send. What they change is seen when the
    // server answers.
    Channel.instance.publish(messages.createTeam, [mapId, level]);
  }

  destoryTeam(): void {
    Channel.instance.publish(messages.disbandTeam);
  }

  leaveTeam(): void {
    Channel.instance.publish(messages.leaveTeam);
  }

  kickedTeam(actorId: number): void {
    Channel.instance.publish(messages.kickMember, [actorId]);
  }

  inviteJoinTeam(kind: number, actorId: number): void {
    Channel.instance.publish(messages.invite, [kind, actorId]);
  }

  joinTeam(teamId: number, mapId: number): void {
    Channel.instance.publish(messages.acceptInvitation, [teamId, mapId]);
  }

  ReqJionOper(isWelcome: boolean, actorId: number): void {
    Channel.instance.publish(messages.answerRequest, [isWelcome, actorId]);
  }

  ReqChangeMapId(mapId: number, level: number): void {
    Channel.instance.publish(messages.changeTarget, [mapId, level]);
  }

  reqBeginMatch(mapId: number, level: number): void {
    Channel.instance.publish(messages.beginMatch, [mapId, level]);
  }

  reqWaitTeamListInfo(mapId: number, level = 0): void {
    // Without a target there is no list to ask for, so callers may pass 0.
    if (mapId > 0) Channel.instance.publish(messages.askTeams, [mapId, level]);
  }

  askInvitables(kind: number): void {
    Channel.instance.publish(messages.askInvitables, [kind, this.model.currSceneId]);
  }

  private doStartMatch(mapId: number): void {
    Channel.instance.publish(messages.startMatch, [mapId]);
  }

  stopMatch(): void {
    Channel.instance.publish(messages.stopMatch);
  }

  setSwitches(autoJoin: boolean, autoAccept: boolean): void {
    Channel.instance.publish(messages.setSwitches, [autoJoin, autoAccept]);
  }

  /** Who is free may look for another team. */
  reqJoinOtherTeam(mapId: number, teamId: number): void {
    const { model } = this;
    // A leader who is alone counts as free and may ask elsewhere. A member doesn't, nor does a
    // leader with at least one other in his team.
    if (model.isHaveRoom && (!model.isLeader || model.playerInfos.length > 0)) {
      say("请先离开队伍才能加入其他人的队伍", true);
      return;
    }
    Channel.instance.publish(messages.askToJoin, [mapId, teamId, 1]);
  }

  /** Finds others for a copy. A team that had something else in mind is asked whether it changes its target. */
  startMatch(mapId: number): void {
    const { model } = this;
    const wanted = model.getTeamTargetCfgBySceneID(mapId);
    const current = model.getTeamTargetCfgBySceneID(model.clientTargetSceneID);
    // Goes straight to the match if there is no team, if the team already has this target, or if
    // the target has no row and so couldn't be named in the question.
    if (!model.isHaveRoom || model.clientTargetSceneID === mapId || !wanted) {
      this.doStartMatch(mapId);
      return;
    }
    const change = (): void => {
      // Set before the request. The match itself starts in ChangeMapIdReply, once the server has
      // agreed to the new target.
      this._autoMatch = true;
      this.ReqChangeMapId(wanted.sceneID, wanted.level);
    };
    const question = `当前组队目标为${current?.name ?? "无"}，是否更改为${wanted.name}?`;
    // Refusing only keeps the team's target as it is: the match for mapId is started all the same.
    alert("提示", question, [change, "确认"], [() => this.doStartMatch(mapId), "取消"]);
  }

  // ---- leaving

  /** Whoever waits with others decides first whether he stays; a question that is closed means that he does. */
  teamWaitingHandler(): Promise<boolean> {
    // Lifted out of the promise so that both leave and stay can answer it. The executor runs at
    // once, so the placeholder is replaced before either can be called.
    let resolve = (_goesOn: boolean): void => {};
    const promise = new Promise<boolean>((answer) => {
      resolve = answer;
    });
    // Leaves without settling the promise: that waits for leaveTeamReply, which answers true only
    // if the server let the player go. The model and the windows don't wait and treat the team as
    // gone at once.
    const leave = (): void => {
      this.continueFight = true;
      // Only one caller can wait. An earlier one is told false before he is replaced, or his
      // promise would never settle.
      this.promiseCallBack?.(false);
      this.promiseCallBack = resolve;
      this.leaveTeam();
      this.model.isHaveRoom = false;
      WindowManager.instance.close(ROOM);
      BottomTabCtrl.instance.closeAllPnls();
    };
    const stay = (): void => {
      this.continueFight = false;
      WindowManager.instance.close(ROOM);
      resolve(false);
    };
    const question = "当前为组队等待状态,进入副本需要退出当前队伍,是否退出?";
    // If the dungeon controller says yes, the team is left without a question.
    if (DungeonCtrl.instance.checkGotoTargetCopy()) leave();
    else alert("提示", question, [stay, "继续等待", true], [leave, "离开队伍"]);
    return promise;
  }

  /**
   * Leaves without a question and without anybody waiting for the answer. Does nothing if there is
   * no team, so it can be called at any time.
   */
  private quit(): void {
    if (!this.model.isHaveRoom) return;
    this.model.isHaveRoom = false;
    this.leaveTeam();
  }

  /** A team whose target can't be entered any more has nothing left to do. */
  private levelTeamScene(): void {
    const { model } = this;
    if (!model.isHaveRoom || model.hasTime) return;
    const type = model.getTeamTargetCfgBySceneID(model.clientTargetSceneID)?.sceneTypeEx ?? 0;
    // A type that isn't listed has no way back, but the team is left all the same. Type 33, for
    // instance, gives function 222.
    const entrance = ENTRANCES[type];
    if (entrance) MainCtrl.instance.strongOpneFuncId = entrance;
    this.leaveTeam();
  }

  /**
   * Handles every answer to leaving, whether or not somebody waits for it. With any code other
   * than 0 and NO_TEAM the player keeps his team and the waiting caller hears false.
   */
  private leaveTeamReply([code]: Replied<typeof messages.teamLeft>): void {
    if (code === 0 || code === NO_TEAM) this.model.isHaveRoom = false;
    if (code === NO_TEAM) {
      // The list of teams replaces the team's own window, so it is opened only if that one was
      // showing.
      if (WindowManager.instance.isOpened(MY_TEAM)) openIfBuilt(ROOMS, [this.model.currSceneId]);
      WindowManager.instance.close(MATCHING);
    }
    codeDispose(code, "离队成功");
    this.model.clearInviteList();
    // Taken out before it is called, so one answer settles one question and a later reply finds
    // nobody waiting.
    const goOn = this.promiseCallBack;
    this.promiseCallBack = null;
    goOn?.(code === 0 || code === NO_TEAM);
  }

  /** What covers the field goes first: the list of other teams then has the bar and the way back. */
  private updateDestoryTeam(): void {
    const { model } = this;
    model.clearInviteList();
    // The leader gets no notice; the others read his name, or an empty one if he isn't known.
    if (!model.isLeader) say(`队长${model.bossInfo?.[1] ?? ""}解散队伍`, true);
    model.isHaveRoom = false;
    WindowManager.instance.close(MATCHING);
    const isOnField = SceneUtil.isCommonScene;
    if (isOnField) BottomTabCtrl.instance.closeAllPnls();
    // In a scene of type 9 a player whose record is still 0 isn't shown the list of teams.
    const isUnproven = SceneUtil.currScene === WAVES && model.myRecordLevel === 0;
    const isGuided = TaskModel.instance.currentTaskId === GUIDED_TASK;
    // The list opens only if all four agree: the player hasn't left for a copy, isn't on the
    // guided task, isn't unproven and stands in a common scene.
    if (!this.continueFight && !isGuided && !isUnproven && isOnField) openIfBuilt(ROOMS, [model.currSceneId]);
    // The list is asked for even if its window stays closed.
    this.reqWaitTeamListInfo(model.currSceneId);
    model.checkRedDot();
  }

  /**
   * Any move other than JOINED and LEFT is taken to mean that the player himself was put out,
   * whatever name comes with it. His team is then gone, and the event tells the views. The list of
   * teams for the target is renewed in each case.
   */
  private updateTeamMemberOper([[name, move]]: Replied<typeof messages.memberMoved>): void {
    if (move === messages.JOINED) say(`${name}加入队伍`);
    else if (move === messages.LEFT) say(`${name}退出队伍`, true);
    else {
      say("您被踢出队伍", true);
      this.model.isHaveRoom = false;
      GlobalData.dispatcher.event("TEAM_COPY_MEMBER_KICKED");
    }
    this.reqWaitTeamListInfo(this.model.clientTargetSceneID);
  }

  // ---- coming together

  private inviteJoinTeamReply([code, id]: Replied<typeof messages.invited>): void {
    const { model } = this;
    // An id that is invited again moves to the end instead of appearing twice: [5, 7] with 5
    // becomes [7, 5].
    if (code === 0) model.InviteList = [...model.InviteList.filter((known) => known !== id), id];
    else {
      noticeError(code);
      // Whoever couldn't be invited is taken off the list again, and the event has the views
      // redraw it.
      model.delteInviteList(id);
      GlobalData.dispatcher.event("TEAM_COPY_CAN_INVITE_MEMBER_UPDATE");
    }
  }

  /**
   * Stores the invitation and, if the player accepts automatically, answers it straight away. If
   * addAskList returns false, nothing more happens.
   */
  private updateAddTeamInvite(record: messages.Invitation): void {
    const { model } = this;
    if (!model.addAskList(record) || !model.autoAccept) return;
    const [, teamId, , , mapId] = record;
    // Remembered until the answer arrives, because the reply carries no record by which the
    // invitation could be removed.
    model.tempSelectTeam = record;
    this.joinTeam(teamId, mapId);
  }

  private joinTeamReply([code, mapId]: Replied<typeof messages.invitationAccepted>): void {
    const { model } = this;
    if (code !== 0) noticeError(code);
    else {
      this.continueFight = false;
      model.currSceneId = mapId;
    }
    // Success or not, the invitation has been used and leaves the list.
    this.forgetAccepted();
  }

  private onJoinOtherTeamReply([code, mapId]: Replied<typeof messages.askedToJoin>): void {
    codeDispose(code, "申请加入队伍成功");
    if (code === 0) {
      this.continueFight = false;
      // A leader who is alone may ask too. He still has his own room then, so its scene is kept.
      if (!this.model.isHaveRoom) this.model.currSceneId = mapId;
    }
    this.forgetAccepted();
  }

  /**
   * The record must be removed from the list before the reference to it is dropped. Does nothing
   * if no invitation was chosen.
   */
  private forgetAccepted(): void {
    if (this.model.tempSelectTeam) this.model.delAskList(this.model.tempSelectTeam);
    this.model.tempSelectTeam = null;
  }

  private onGetWaitTeamListInfo([rows]: Replied<typeof messages.waitingTeams>): void {
    this.model.waitingTeams = rows;
    GlobalData.dispatcher.event("TEAM_COPY_WAIT_TEAMLIST");
  }

  private invitablesReply([, rows]: Replied<typeof messages.invitables>): void {
    this.model.invitables = rows;
    GlobalData.dispatcher.event("TEAM_COPY_CAN_INVITE_MEMBER_UPDATE");
  }

  private SendMyTeamInfo([autoJoin, autoAccept]: Replied<typeof messages.switches>): void {
    // The names must be those of the model's own fields, since they are copied by name.
    Object.assign(this.model, { autoJoin, autoAccept });
    GlobalData.dispatcher.event("TEAM_COPY_ROOM_UPDATE");
  }

  /**
   * Finishes what ReqChangeMapId began, whether the player chose a new target himself or
   * startMatch asked for it.
   */
  private ChangeMapIdReply([code, mapId, level]: Replied<typeof messages.targetChanged>): void {
    const matches = this._autoMatch;
    // Cleared before the code is looked at. Otherwise a refused change would leave it set, and the
    // next change by hand would start a match.
    this._autoMatch = false;
    if (code !== 0) {
      noticeError(code);
      return;
    }
    // The model comes first, so listeners to the event already read the new target.
    this.model.changeTarget(mapId, level);
    GlobalData.dispatcher.event("TEAM_TARGET_CHANGE_SUCCESS");
    if (matches) this.doStartMatch(mapId);
  }

  private GetReqJionListReply([code, rows]: Replied<typeof messages.requests>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    this.model.requests = rows;
    const [first] = rows;
    // Only the first request of each list is accepted automatically; the others stay in the
    // model's requests.
    if (first && this.model.getAutoJoin()) this.ReqJionOper(true, first[0]);
  }

  private nameChanged(): void {
    // Without a stored reply the empty array leaves both undefined, and nothing is updated.
    const [id, name] = RenameModel.instance.updateNameReply ?? [];
    if (id && name) this.model.updateName(id, name);
  }

  private occChanged(): void {
    const [id, occ] = RenameModel.instance.updateOccReply ?? [];
    // An occ of 0 counts as missing and is not passed on.
    if (id && occ) this.model.updateOcc(id, occ);
  }
}

/** A question that names a player. */
export const askToKick = (id: number, name: string): void => {
  // The text is shown as markup, so the name is escaped: a player called <b> appears under just
  // that name.
  const text = `是否将队员<span style="color:#ffec7c">【${escapeHtml(name)}】</span>踢出队伍?`;
  alert("提示", text, [() => TeamBattleCtrl.instance.kickedTeam(id)], []);
};
