/*
 * Draws one waiting team with its three seats, a title naming the leader and a button to join.
 * Unlike rows that stop at null, this one draws an empty team as three free seats. The join
 * request combines the model's current scene with the id of the team in the row.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { pownerNumToString } from "../common/numbers";
import { PlayerModel } from "../player/PlayerModel";
import type { WaitingTeam } from "./messages";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamListItemUI } from "./ui/TeamListItemUI";

/**
 * Positions in a member's look array from which the frame and the head icon are read.
 */
const [FRAME, HEAD] = [24, 23];

export class TeamListItem extends TeamListItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlTitle.style, { color: "#b8bfc9", fontSize: 24 });
    for (const head of [this.compHead1, this.compHead2, this.compHead3]) head.showVip(false);
    this.btnJoin.on("click", this, this.join);
  }

  override setData(team: WaitingTeam | null): void {
    super.setData(team);
    const [, members = []] = team ?? [];
    const seats = [
      [this.compHead1, this.imgWait1, this.txtPower1],
      [this.compHead2, this.imgWait2, this.txtPower2],
      [this.compHead3, this.imgWait3, this.txtPower3],
    ] as const;
    for (const [i, [head, empty, power]] of seats.entries()) {
      const member = members[i];
      head.visible = member !== undefined;
      empty.visible = !member;
      power.text = member ? `战力:${pownerNumToString(member[5])}` : "";
      // A free seat has no look to read, so its hidden head is left alone.
      if (!member) continue;
      const [, , occ, , , , , , , look] = member;
      head.setHeadIcon(Number(look[HEAD]), occ);
      head.setHeadBg(Number(look[FRAME]));
    }
    // The first member is taken as the leader; an empty team gives an empty name.
    const leader = formatHtmlStrByColor("#ffd592", escapeHtml(members[0]?.[1] ?? ""));
    this.htmlTitle.innerHTML = `${TeamBattleModel.Instance.clientTargetName} ${leader}的队伍`;
    // A player who is among the members already can't join again, so his own team has no button.
    this.btnJoin.visible = !members.some(([id]) => id === PlayerModel.instance.actorId);
  }

  private join(): void {
    if (this.data) TeamBattleCtrl.instance.reqJoinOtherTeam(TeamBattleModel.Instance.currSceneId, this.data[0]);
  }
}
