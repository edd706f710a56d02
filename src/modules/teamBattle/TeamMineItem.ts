/*
 * Draws one seat of the team, taken or free, and offers what the player may do with it. The owner
 * sets dataSource, and everything shown follows from three facts: whether the seat is taken,
 * whether the player leads, and whether the seat is his own. Both buttons first check that the
 * player is in a common scene, and do nothing in any other.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import { pownerNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { dressMember } from "./dressMember";
import type { Member } from "./messages";
import { askToKick, TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { INVITE } from "./teamWindows";
import { TeamMineItemUI } from "./ui/TeamMineItemUI";

/** A seat of the player's team, with somebody in it or without. */
export class TeamMineItem extends TeamMineItemUI {
  private readonly figure = AvatarClip.create(1024, 1024, 1024);

  protected override initialize(): void {
    super.initialize();
    this.figureBox.addChild(this.figure);
    this.figure.avatarScale = 0.68;
    this.btnInvite.on("click", this, this.invite);
    this.btnKick.on("click", this, this.kick);
  }

  /** Also without anybody: the seat is free then. */
  override get dataSource(): Member | null {
    // The getter is needed beside the setter: a class that overrides only one of the pair would
    // hide the inherited other.
    return this.data;
  }

  override set dataSource(member: Member | null) {
    const { isLeader, mineInfo } = TeamBattleModel.Instance;
    // Compared by identity, so the seats must hold the very object that mineInfo gives; an equal
    // copy would count as somebody else.
    const isOwn = member !== null && member === mineInfo;
    this.data = member;
    // Cleared at each drawing; the panel marks the strongest member afterwards.
    this.iconDashen.visible = false;
    this.txtName.text = member?.[1] ?? "";
    this.txtPower.text = member ? `战力：${pownerNumToString(member[5])}` : "";
    this.imgRoleBG.visible = this.txtInvite.visible = !member;
    this.imgLeader.visible = member?.[8] === true;
    // Who has no team yet founds one by inviting somebody.
    this.btnInvite.visible = !member && (isLeader || !mineInfo);
    // A leader gets the button on each taken seat, any other member only on his own, where it
    // offers to quit.
    this.btnKick.visible = member !== null && (isLeader || isOwn);
    this.btnKick.label = !isLeader ? "退出队伍" : isOwn ? "解散队伍" : "踢出队伍";
    this.objName.visible = isLeader || member !== null;
    this.figure.visible = member !== null;
    if (member) dressMember(this.figure, member);
  }

  private get isOnField(): boolean {
    if (SceneUtil.isCommonScene) return true;
    // Reading this getter also tells the player why nothing happens, so it should be read once for
    // each press.
    SystemNoticeManager.instance.addNotice("副本中无法操作", true);
    return false;
  }

  private invite(): void {
    if (!this.isOnField) return;
    const { isHaveRoom, currSceneId, clientTargetLevel } = TeamBattleModel.Instance;
    // Without a room the team is requested first, for the target chosen in the model, and then the
    // list of people opens.
    if (!isHaveRoom) TeamBattleCtrl.instance.createTeam(currSceneId, clientTargetLevel);
    WindowManager.instance.openDialog(INVITE);
  }

  private kick(): void {
    if (!this.isOnField || !this.data) return;
    const { isLeader, mineInfo } = TeamBattleModel.Instance;
    // A leader who presses on somebody else's seat goes through askToKick, which gets that
    // member's id and name.
    if (isLeader && this.data !== mineInfo) askToKick(this.data[0], this.data[1]);
    else TeamBattleCtrl.instance.leaveTeam();
  }
}
