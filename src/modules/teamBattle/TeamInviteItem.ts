/*
 * Draws one person who can be invited, with power, head, vip and a count, and sends the
 * invitation. A row shows either the button or the label for people already invited, and both
 * setData and a successful press switch between the two.
 */
import { bigNumToString } from "../common/numbers";
import { MemberInfoFields as At, invitePlayer } from "./invitePlayer";
import type { Invitable } from "./messages";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamInviteItemUI } from "./ui/TeamInviteItemUI";

/** Somebody whom the player can call into his team. */
export class TeamInviteItem extends TeamInviteItemUI {
  protected override initialize(): void {
    super.initialize();
    this.btn1.on("click", this, this.btnHandler);
  }

  override setData(row: Invitable | null): void {
    super.setData(row);
    if (!row) return;
    this.nameTxt.text = row[At.name];
    this.fightTxt.text = `战力：${bigNumToString(row[At.fight])}`;
    // Read from the model at each drawing, so that somebody invited earlier keeps his label when
    // the list is filled again.
    this.showInvited(TeamBattleModel.Instance.InviteList.includes(row[At.id]));
    this.compHead.clearData();
    this.compHead.setHeadIcon(row[At.headIcon], row[At.occ]);
    this.compHead.setHeadBg(row[At.headShot]);
    this.compHead.setVip(row[At.vipf], row[At.vip]);
    this.txtNum.text = `${row[At.mapTimes]}`;
  }

  private showInvited(isInvited: boolean): void {
    this.labTips.visible = isInvited;
    this.btn1.visible = !isInvited;
  }

  btnHandler(): void {
    // The label replaces the button only if invitePlayer reports success; otherwise the button
    // stays for another try.
    if (this.data && invitePlayer(this.data, "该玩家已加入队伍")) this.showInvited(true);
  }
}
