/*
 * Draws one person who can be called into the room, with name, fight value and head, and invites
 * him at the press of a button. The row is a tuple read through named positions, and it stays the
 * source for the button and for the rename events. Those events patch only the name or the head,
 * and only when the id is the row's own.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { RenameModel } from "../rename/RenameModel";
import { MemberInfoFields as At, invitePlayer } from "./invitePlayer";
import type { Invitable } from "./messages";
import { TeamCopyInviteItemUI } from "./ui/TeamCopyInviteItemUI";

/** One of the player's own people whom he can call into his room. */
export class TeamCopyInviteItem extends TeamCopyInviteItemUI {
  protected override initialize(): void {
    super.initialize();
    this.compHead.showVip(false);
    this.btn.on("click", this, this.btnHandler);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RENAME_NAME_UPDATE", this, this.updateName);
    this.addAutoListener(GlobalData.dispatcher, "RENAME_OCC_UPDATE", this, this.updateOcc);
  }

  override setData(row: Invitable | null): void {
    super.setData(row);
    // An empty row ends here, so the fields below are read only from a real tuple.
    if (!row) return;
    this.nameTxt.text = row[At.name];
    this.fightTxt.text = bigNumToString(row[At.fight]);
    this.compHead.clearData();
    this.compHead.setHeadIcon(row[At.headIcon], row[At.occ]);
    this.compHead.setHeadBg(row[At.headShot]);
  }

  btnHandler(): void {
    if (this.data) invitePlayer(this.data, "该同门已加入队伍");
  }

  updateName(): void {
    const [id, name = ""] = RenameModel.instance.updateNameReply ?? [];
    if (id !== undefined && id === this.data?.[At.id]) this.nameTxt.text = name;
  }

  updateOcc(): void {
    const [id, occ = 0] = RenameModel.instance.updateOccReply ?? [];
    // The reply brings only the new occ, so the icon is taken again from the row.
    if (id !== undefined && id === this.data?.[At.id]) this.compHead.setHeadIcon(this.data[At.headIcon], occ);
  }
}
